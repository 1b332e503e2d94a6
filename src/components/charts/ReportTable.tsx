import {useState} from 'react';
import {Animated, Platform, StyleSheet, Text, useWindowDimensions, View} from 'react-native';

import {groundColours} from '@/styling/colours';
import {mostGrowth} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

type Cell = string | number | undefined;

type Props = {
  columns: string[];
  /** the cells in the order of the columns */
  rows: Cell[][];
  /** the last row, on a ground of its own */
  total?: Cell[];
  /** the least width of a column: what has no room is reached by scrolling sideways */
  columnWidth?: number;
};

/** Phones read a row as one; a browser's screen reader knows tables. */
const spoken = (columns: string[], cells: Cell[]) =>
  Platform.OS === 'web'
    ? {}
    : {
        accessible: true,
        accessibilityLabel: columns.map((name, at) => `${name} ${cells[at] ?? ''}`).join(', '),
      };

/** A table of figures. Its first column stays in sight while the others scroll. */
export const ReportTable = ({columns, rows, total, columnWidth = 120}: Props) => {
  const {fontScale} = useWindowDimensions();
  const [room, setRoom] = useState(0);
  const [offset] = useState(() => new Animated.Value(0));
  const least = columnWidth * Math.min(Math.max(fontScale, 1), mostGrowth);
  const fitting = room / least;
  // Half a column at the edge, through its words, shows that more follow.
  const shown = columns.length <= fitting ? Math.max(columns.length, 1) : Math.floor(fitting) + 0.5;
  const width = room / shown;
  const held = offset.interpolate({
    inputRange: [0, 1],
    outputRange: [0, 1],
    extrapolateLeft: 'clamp',
  });

  const row = (key: string, cells: Cell[], ground: string, isHeading = false) => (
    <View
      key={key}
      role="row"
      {...(isHeading ? {} : spoken(columns, cells))}
      style={[styles.row, {backgroundColor: ground}]}
    >
      {columns.map((name, at) => (
        <Animated.View
          key={`${name} ${at}`}
          role={isHeading ? 'columnheader' : at ? 'cell' : 'rowheader'}
          style={[
            styles.cell,
            {width},
            at === 0 && [styles.first, {backgroundColor: ground, transform: [{translateX: held}]}],
          ]}
        >
          <Text
            maxFontSizeMultiplier={mostGrowth}
            style={[texts.fact, (isHeading || key === 'total') && texts.value, styles.text]}
          >
            {cells[at] ?? ''}
          </Text>
        </Animated.View>
      ))}
    </View>
  );

  return (
    <View style={styles.frame} onLayout={event => setRoom(event.nativeEvent.layout.width - 2)}>
      {room > 0 && (
        <Animated.ScrollView
          horizontal
          nestedScrollEnabled
          scrollEventThrottle={16}
          onScroll={Animated.event([{nativeEvent: {contentOffset: {x: offset}}}], {
            useNativeDriver: Platform.OS !== 'web',
          })}
        >
          <View role="table">
            {row('heading', columns, band, true)}
            {rows.map((cells, at) => row(String(at), cells, at % 2 ? tinted : Colors.white))}
            {total && row('total', total, band)}
          </View>
        </Animated.ScrollView>
      )}
    </View>
  );
};

/** Solid, so that nothing shows through the first column. */
const band = groundColours.tableBand;
const tinted = '#F5F7FA';

const styles = StyleSheet.create({
  frame: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.line,
  },
  row: {flexDirection: 'row'},
  cell: {
    justifyContent: 'center',
    minHeight: 40,
    paddingVertical: 8,
    paddingHorizontal: 6,
    borderRightWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.line,
  },
  first: {zIndex: 1},
  text: {textAlign: 'center'},
});
