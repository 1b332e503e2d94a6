import {Children, useEffect, useRef, useState, type ComponentType, type ReactNode} from 'react';
import {
  Platform,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import {InPlace} from '@/components/states/BodyState';

import {TabRow, type TabRowProps} from './TabRow';

type Props = Omit<TabRowProps, 'selected' | 'onSelect'> & {
  /** The open tab, for a screen whose other parts follow it; without it `TabPages` keeps it itself. */
  selected?: number;
  /** after each tap on a tab, also on the open one, and after a swipe */
  onSelect?: (index: number) => void;
  /** false where a page holds tabs of its own, since two swipes within each other fight */
  swipes?: boolean;
  /** renders the tabs in another way */
  Row?: ComponentType<TabRowProps>;
  /** one page for each tab */
  children: ReactNode;
};

/**
 * Tabs whose pages also follow a swipe. A page renders when it is first opened and then stays, with
 * its scroll place and whatever was typed into it.
 */
export const TabPages = ({
  selected,
  onSelect,
  swipes = true,
  Row = TabRow,
  children,
  ...row
}: Props) => {
  const window = useWindowDimensions();
  const [width, setWidth] = useState(window.width);
  const [own, setOwn] = useState(0);
  const index = selected ?? own;
  const [opened, setOpened] = useState<readonly number[]>([index]);
  if (!opened.includes(index)) {
    setOpened([...opened, index]);
  }

  const [isMoving, setIsMoving] = useState(false);
  const pager = useRef<ScrollView>(null);
  const standsAt = useRef(0);
  useEffect(() => {
    if (standsAt.current !== index * width) {
      standsAt.current = index * width;
      pager.current?.scrollTo({x: index * width, animated: false});
    }
  }, [index, width]);

  const open = (next: number) => {
    setOwn(next);
    onSelect?.(next);
  };
  const follow = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    const {x} = nativeEvent.contentOffset;
    const next = Math.round(x / width);
    setIsMoving(Math.abs(x - next * width) > 1);
    // While the phone turns, places of the old width arrive.
    if (next !== index && Math.abs(nativeEvent.layoutMeasurement.width - width) < 1) {
      standsAt.current = next * width;
      open(next);
    }
  };

  return (
    <>
      <Row {...row} selected={index} onSelect={open} />
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        scrollEnabled={swipes}
        bounces={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        keyboardShouldPersistTaps="handled"
        onLayout={event => {
          // A browser gives a screen under another one no width at all.
          setWidth(event.nativeEvent.layout.width || width);
        }}
        onScroll={follow}
        onMomentumScrollEnd={follow}
        style={styles.pager}
      >
        {Children.toArray(children).map((page, place) => (
          <View
            key={place}
            aria-hidden={place !== index}
            style={[{width}, asHighAsPager, place !== index && !isMoving && unseen]}
          >
            <InPlace value>{opened.includes(place) && page}</InPlace>
          </View>
        ))}
      </ScrollView>
    </>
  );
};

/** A browser's pager puts each page into a box of its own; a list that outgrows it can't be scrolled. */
const asHighAsPager = Platform.OS === 'web' && {height: '100%' as const};

/** Nobody tabs into a page that is not seen; it keeps its size and its scroll place. */
const unseen = Platform.OS === 'web' ? ({visibility: 'hidden'} as object) : null;

const styles = StyleSheet.create({pager: {flex: 1}});
