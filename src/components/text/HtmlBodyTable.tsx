import {useState, type ReactNode} from 'react';
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';

import {isReadable, type Letters} from '@/lib/html/HtmlBodyStyle';
import type {Block, Cell} from '@/lib/html/HtmlBodyWriter';
import {screenWidth} from '@/styling/responsive';
import {shade} from '@/styling/schoolColour';
import {Colors} from '@/styling/variables';

const padding = 8;
/** A column gets no wider than this when the table is too wide for the screen anyway. */
const widestColumn = 180;

type Placed = {
  cell?: Cell;
  column: number;
  columns: number;
  isHeader: boolean;
  paper?: string;
};

/** Gives every cell its column. Under a cell that reaches over several rows stands a gap. */
const placeCells = (rows: Cell[][]) => {
  const reaching: {cell: Cell; column: number; end: number}[] = [];
  return rows.map((row, at) => {
    const placed: Placed[] = [];
    const waiting = [...row];
    let column = 0;
    for (;;) {
      const above = reaching.find(entry => entry.column === column && entry.end > at);
      const cell = above ? above.cell : waiting.shift();
      if (!cell) {
        break;
      }
      placed.push({
        cell: above ? undefined : cell,
        column,
        columns: cell.columns,
        isHeader: cell.isHeader,
        paper: cell.paper,
      });
      if (!above && cell.rows > 1) {
        reaching.push({cell, column, end: at + cell.rows});
      }
      column += cell.columns;
    }
    return placed;
  });
};

const textOf = (block: Block): string =>
  block.kind === 'text'
    ? block.runs.map(run => ('text' in run ? run.text : '     ')).join('')
    : '          ';

/** Words in capitals are wider. */
const lengthOf = (text: string) => text.length + 0.2 * (text.match(/\B[A-Z]/g)?.length ?? 0);

/** Letters are half as wide as high, near enough to share out the columns. Dates and times stay whole. */
const needOf = (cell: Cell, size: number) => {
  const lines = cell.blocks.flatMap(block => textOf(block).split('\n'));
  const longest = (texts: string[]) => Math.max(0, ...texts.map(lengthOf));
  const words = lines.flatMap(line => (line.length > 12 ? line.split(/[\s/-]/) : line));
  const points = (length: number) => length * size * 0.56 + 2 * padding + 2;
  return {
    least: Math.min(points(longest(words)), widestColumn),
    wanted: points(longest(lines)),
  };
};

/** Shares the room out as a browser does; a table that cannot fit gets its own width and scrolls. */
const columnWidths = (rows: Placed[][], room: number, size: number) => {
  const least: number[] = [];
  const wanted: number[] = [];
  for (const {cell, column, columns} of rows.flat()) {
    const need = cell ? needOf(cell, size) : {least: 0, wanted: 0};
    for (let at = column; at < column + columns; at++) {
      const isShared = columns > 1;
      least[at] = Math.max(least[at] ?? 30, isShared ? 0 : need.least);
      wanted[at] = Math.max(wanted[at] ?? 30, isShared ? 0 : need.wanted);
    }
  }
  const sum = (widths: number[]) => widths.reduce((total, width) => total + width, 0);
  if (sum(wanted) <= room) {
    return wanted.map(width => (width * room) / sum(wanted));
  }
  const spare = room - sum(least);
  if (spare < 0) {
    return wanted.map((width, at) => Math.max(least[at]!, Math.min(width, widestColumn)));
  }
  const wishes = wanted.map((width, at) => width - least[at]!);
  return least.map((width, at) => width + (spare * wishes[at]!) / sum(wishes));
};

type Props = {
  rows: Cell[][];
  hasLines: boolean;
  letters: Letters;
  drawCell: (blocks: Block[], letters: Letters) => ReactNode;
};

type GridProps = {placed: Placed[][]; contents: ReactNode[][]; hasLines: boolean; size: number};

/** Its columns follow the room that it gets, known once it stands; what is in the cells doesn't. */
const Grid = ({placed, contents, hasLines, size}: GridProps) => {
  // Phones round it to their own pixels.
  const [room, setRoom] = useState(Math.floor(screenWidth - 36));
  // Phones draw letters as large as their user wants them.
  const {fontScale} = useWindowDimensions();
  const widths = columnWidths(placed, room - 2, size * fontScale);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator
      onLayout={event => setRoom(Math.floor(event.nativeEvent.layout.width))}
    >
      <View style={hasLines && styles.frame}>
        {placed.map((row, at) => (
          <View key={at} style={styles.row}>
            {row.map(({cell, column, columns, isHeader, paper}, place) => (
              <View
                key={column}
                style={[
                  styles.cell,
                  column > 0 && hasLines && styles.lineBefore,
                  at > 0 && cell && hasLines && styles.lineAbove,
                  {
                    width: widths
                      .slice(column, column + columns)
                      .reduce((sum, width) => sum + width, 0),
                    backgroundColor: paper ?? (isHeader && hasLines ? headGround : undefined),
                  },
                ]}
              >
                {contents[at]?.[place]}
              </View>
            ))}
          </View>
        ))}
      </View>
    </ScrollView>
  );
};

export const HtmlBodyTable = ({rows, hasLines, letters, drawCell}: Props) => {
  const size = letters.size * 0.9;
  const placed = placeCells(rows);
  const contents = placed.map(row =>
    row.map(({cell, paper}) => {
      const isDark = paper && !isReadable(letters.color, paper);
      return cell && drawCell(cell.blocks, {size, color: isDark ? Colors.white : letters.color});
    }),
  );
  return <Grid placed={placed} contents={contents} hasLines={hasLines} size={size} />;
};

const border = `${Colors.text}33`;
const headGround = shade('#e9f6fd');
const styles = StyleSheet.create({
  frame: {borderWidth: 1, borderColor: border, borderRadius: 6, overflow: 'hidden'},
  row: {flexDirection: 'row'},
  cell: {padding, borderColor: border},
  lineBefore: {borderLeftWidth: 1},
  lineAbove: {borderTopWidth: 1},
});
