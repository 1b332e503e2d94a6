/*
 * Lays a scrolling view under an absolutely placed header and joins them by one animated offset:
 * scrolling writes it, the header reads it. `useFoot` measures the view and its content and adds
 * room at the end where the page would otherwise stop with the header half shrunk.
 */
import {useState, type ReactNode, type Ref} from 'react';
import {
  Animated,
  Platform,
  StyleSheet,
  View,
  type ScrollView,
  type ScrollViewProps,
} from 'react-native';

import {globalStyles} from '@/styling/shared';

import {
  CollapsingHeader,
  headerHeight,
  useFoot,
  type CollapsingHeaderProps,
} from './CollapsingHeader';

type Props = CollapsingHeaderProps & {
  /** for a page that scrolls by itself */
  scroll?: Pick<ScrollViewProps, 'onLayout'> & {ref?: Ref<ScrollView>};
  children?: ReactNode;
};

/** A page whose picture header shrinks to a bar while the content scrolls. */
export const CollapsibleHeaderLayout = ({scroll, children, ...header}: Props) => {
  // Kept in state so that each render hands on the same value; a new one would lose the scroll
  // position.
  const [offset] = useState(() => new Animated.Value(0));
  const {foot, scroller} = useFoot();
  return (
    <View style={globalStyles.page}>
      <CollapsingHeader {...header} offset={offset} />
      <Animated.ScrollView
        {...scroll}
        {...scroller}
        onLayout={event => {
          // This handler replaces both spread ones, so it has to call each: `useFoot` needs the
          // height, and the page may want it too.
          scroller.onLayout(event);
          scroll?.onLayout?.(event);
        }}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        scrollEventThrottle={16}
        onScroll={Animated.event([{nativeEvent: {contentOffset: {y: offset}}}], {
          useNativeDriver: Platform.OS !== 'web',
        })}
      >
        {children}
        {foot}
      </Animated.ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  content: {paddingTop: headerHeight, flexGrow: 1},
});
