import {useEffect, useState, type ReactElement} from 'react';
import {Animated, FlatList, Platform, type FlatListProps} from 'react-native';

type Fading = {
  /** in milliseconds, like the duration of one item */
  startDelay: number;
  duration: number;
  /** how many items are fading at any moment */
  together: number;
  /** how many items from the top fade in; the others show at once */
  count: number;
};

const FadingItem = ({
  delay,
  duration,
  children,
}: {
  delay: number;
  duration: number;
  children: ReactElement;
}) => {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const useNativeDriver = Platform.OS !== 'web';
    const fade = Animated.timing(opacity, {toValue: 1, delay, duration, useNativeDriver});
    fade.start();
    return () => fade.stop();
  }, [opacity, delay, duration]);
  return <Animated.View style={{opacity}}>{children}</Animated.View>;
};

type Props<Item> = Omit<FlatListProps<Item>, 'data' | 'renderItem'> & {
  items: readonly Item[];
  renderItem: (item: Item) => ReactElement;
  fading: Fading;
};

/** A list whose items appear one after another. */
export const FadeInList = <Item,>({items, renderItem, fading, ...list}: Props<Item>) => {
  const {startDelay, duration, together, count} = fading;
  return (
    <FlatList
      {...list}
      data={items}
      renderItem={({item, index}) =>
        index < count ? (
          <FadingItem delay={startDelay + (index * duration) / together} duration={duration}>
            {renderItem(item)}
          </FadingItem>
        ) : (
          renderItem(item)
        )
      }
    />
  );
};
