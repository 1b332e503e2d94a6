import {FlashList, type FlashListProps, type FlashListRef} from '@shopify/flash-list';
import {
  Suspense,
  use,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  type ReactNode,
  type Ref,
  type RefObject,
} from 'react';
import {
  Platform,
  View,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ViewProps,
} from 'react-native';

import {useIsInFront} from '@/components/states/useIsInFront';

/** FlashList places this many rows by their true height and guesses where the rest stands. */
const placed = 250;

/** FlashList renders and measures rows in batches before it shows any: two at a time by default, here a page. */
const firstRows = {initialDrawBatchSize: 8};

const never = new Promise<never>(() => undefined);

const Held = ({isHeld, children}: {isHeld: boolean; children: ReactNode}) => {
  if (isHeld) {
    use(never);
  }
  return children;
};

/**
 * Lets a list rest while another screen covers it. A browser gives covered screens no size: rows
 * without height would all fit on the page, and thousands of them would be rendered.
 */
const RestsWhenCovered = ({children}: {children: ReactNode}) => {
  const isInFront = useIsInFront();
  return (
    <Suspense>
      <Held isHeld={!isInFront && Platform.OS === 'web'}>{children}</Held>
    </Suspense>
  );
};

/**
 * A row that a search has just taken away can still tell its size: FlashList then looks for its
 * place, finds none and throws, which would end the app.
 */
const Cell = ({onLayout, ...cell}: ViewProps & {ref?: Ref<View>}) => {
  const tellSize = (event: LayoutChangeEvent) => {
    try {
      onLayout?.(event);
    } catch {
      // The row has gone.
    }
  };
  return <View {...cell} onLayout={tellSize} />;
};

/**
 * A key for each row. Rows without an id have the same one, as has what a school lists twice: FlashList
 * would leave them out. They are counted from the end, since new ones come on top.
 */
const differentKeys = <Row,>(
  rows: readonly Row[],
  keyExtractor: (row: Row, index: number) => string,
) => {
  const counts = new Map<string, number>();
  const keys: string[] = [];
  for (let index = rows.length - 1; index >= 0; index--) {
    const key = keyExtractor(rows[index]!, index);
    const before = counts.get(key) ?? 0;
    counts.set(key, before + 1);
    keys[index] = before ? `${key} (${before})` : key;
  }
  return keys;
};

export type LongListProps<Row> = FlashListProps<Row> & {
  /** for a screen that moves the list itself */
  listRef?: RefObject<FlashListRef<Row> | null>;
  /** the text that the rows answer to: what another one finds begins at the top */
  sought?: string;
};

/**
 * FlashList for lists of any length. With a `keyExtractor`, rows that arrive on top show at once to
 * whoever is there, and move nothing under the finger of whoever has scrolled on.
 *
 * By itself it leaves a hole behind the first rows, because it guesses before it has seen one;
 * whoever jumps into the hole sees an empty page for good.
 */
export const LongList = <Row,>({
  onLoad,
  onScroll,
  extraData,
  listRef,
  sought,
  keyExtractor,
  ...props
}: LongListProps<Row>) => {
  const keys = keyExtractor && differentKeys(props.data ?? [], keyExtractor);
  const ownRef = useRef<FlashListRef<Row>>(null);
  const list = listRef ?? ownRef;
  const [round, setRound] = useState(0);
  const [isAtTop, setIsAtTop] = useState(true);
  const length = props.data?.length ?? 0;
  const placeAnew = () => {
    if (length > placed) {
      list.current?.clearLayoutCacheOnUpdate();
      setRound(round + 1);
    }
  };
  const scroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    onScroll?.(event);
    setIsAtTop(event.nativeEvent.contentOffset.y <= 0);
    const {startIndex, endIndex} = list.current?.computeVisibleIndices() ?? {
      startIndex: 0,
      endIndex: 0,
    };
    if (startIndex > endIndex) {
      placeAnew();
    }
  };
  useEffect(() => {
    list.current?.scrollToOffset({offset: 0, animated: false});
  }, [list, sought]);
  const isInFront = useIsInFront();
  // When a page covers the list, browsers report a scroll to its top: back in front, it hears its place.
  const tellPlace = useEffectEvent(() => {
    const scroller = list.current?.getScrollableNode() as EventTarget | undefined;
    scroller?.dispatchEvent(new Event('scroll'));
  });
  useEffect(() => {
    const isAway = !isInFront && Platform.OS === 'web';
    return () => (isAway ? tellPlace() : undefined);
  }, [isInFront]);
  return (
    <RestsWhenCovered>
      <FlashList
        overrideProps={firstRows}
        maintainVisibleContentPosition={{disabled: isAtTop}}
        CellRendererComponent={Cell}
        {...props}
        keyExtractor={keys && ((_, index) => keys[index]!)}
        ref={list}
        extraData={{extraData, sought, round}}
        onLoad={info => {
          onLoad?.(info);
          placeAnew();
        }}
        onScroll={scroll}
      />
    </RestsWhenCovered>
  );
};
