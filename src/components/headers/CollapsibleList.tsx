import {useRef, useState} from 'react';
import {Animated, View} from 'react-native';

import {ListBody, type ListBodyProps} from '@/components/states/ListBody';
import {globalStyles} from '@/styling/shared';

import {
  CollapsingHeader,
  headerHeight,
  shrunkAt,
  useFoot,
  type CollapsingHeaderProps,
} from './CollapsingHeader';

type Props<Row> = CollapsingHeaderProps &
  Omit<ListBodyProps<Row>, 'under' | 'onScroll' | 'ListFooterComponent'>;

/**
 * `CollapsibleHeaderLayout` for a list of any length: a `ListBody` under a picture header that shrinks
 * while it scrolls. A search field or a form stands as its `head`, over the rows and over their states.
 */
export const CollapsibleList = <Row,>({source, text3, onPress, disabled, ...body}: Props<Row>) => {
  const [offset] = useState(() => new Animated.Value(0));
  const {foot, scroller} = useFoot();
  const place = useRef(0);
  // Beyond `shrunkAt` the header no longer changes.
  const follow = (y: number) => {
    const next = Math.min(Math.max(y, 0), shrunkAt);
    if (next !== place.current) {
      place.current = next;
      offset.setValue(next);
    }
  };
  return (
    <View style={globalStyles.page}>
      <CollapsingHeader {...{source, text3, onPress, disabled, offset}} />
      <ListBody
        {...body}
        {...scroller}
        ListFooterComponent={foot}
        under={headerHeight}
        onScroll={({nativeEvent}) => follow(nativeEvent.contentOffset.y)}
      />
    </View>
  );
};
