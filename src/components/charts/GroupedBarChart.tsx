/*
 * Draws grouped bars as SVG, with a scale that stays in place on the left while the bars scroll
 * sideways. All measures come from the frame's width, which is known only after the first layout,
 * and from the letter size. Transparent buttons lie over the drawing, one for each label: they
 * take the taps and speak the values, while the drawing itself is hidden from screen readers. A
 * tap stores the label, and the marker with the exact values follows from it.
 */
import {useState} from 'react';
import {Pressable, ScrollView, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import Svg, {G, Line, Rect, Text as Letters} from 'react-native-svg';

import {axisSteps, barLayout, wholeNumber, type GroupedBarChartData} from '@/lib/chartData';
import {numberOf} from '@/lib/numberOf';
import {mostGrowth} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {Colors, FontFamily} from '@/styling/variables';

type Props = {
  /**
   * Values are looked up as `dataset[series name][label]`, so the names in `legend_list` and the
   * labels in `time_value_list` must match the keys of `dataset` exactly.
   */
  chartData: GroupedBarChartData;
  /** "loginInfo" leaves out the legend */
  comeFrom?: string;
  /**
   * The height of the framed drawing alone; title and legend come below it and add to it.
   */
  height?: number;
};

/**
 * The marker and the spoken label show two decimals, 7 as "7.00", where the bars carry whole
 * numbers; what numberOf can't read becomes "NA".
 */
const amount = (value: number | string | undefined) => {
  const number = numberOf(value);
  return Number.isNaN(number) ? 'NA' : number.toFixed(2);
};

/** Groups of bars, one for each series. A tap on a group shows its values. */
export const GroupedBarChart = ({chartData, comeFrom, height = 320}: Props) => {
  const {fontScale} = useWindowDimensions();
  // Stays 0 until the frame is laid out, and nothing is drawn before that. The frame's border
  // takes 1 on each side, hence the 2 taken off the measured width.
  const [width, setWidth] = useState(0);
  // Holds the label and not its index: if new data no longer has the label, `place` becomes -1 and
  // the marker goes away. A second tap on the same group clears it.
  const [shown, setShown] = useState<string>();
  // A missing detail counts as an empty chart: the frame is drawn, but no scale and no bars. The
  // defaults stand in for undefined only, not for null.
  const {
    time_value_list = [],
    legend_list = [],
    color_list = [],
    dataset = {},
  } = chartData.detail ?? {};

  const size = 10 * Math.min(fontScale, mostGrowth);
  // 160 at the usual letter size. The marker is centred on its group but kept 4 inside the
  // drawing: with groups of 100 and a whole of 400, the first would start at 50 - 80 = -30 and is
  // moved to 4, the last at 270 and is moved to 236. In a drawing narrower than the marker, the
  // left limit wins.
  const markerWidth = 16 * size;
  // An estimate, as the text isn't measured: 4 characters at size 10 count as 23.2 wide.
  const wide = (characters: number) => characters * size * 0.58;
  const values = time_value_list.map(label =>
    legend_list.map(name => wholeNumber(dataset[name]?.[label])),
  );
  // The 0 keeps Math.max from giving -Infinity when there are no values. The last step is the top
  // of the scale, and levelOf divides by it.
  const steps = axisSteps(Math.max(0, ...values.flat().map(value => value ?? 0)));
  const highest = steps.at(-1)!;
  const digits = Math.max(...values.flat().map(value => String(value ?? '').length), 1);
  const axis = wide(String(highest).length) + 10;
  // `group` is the width of one label's column, `start` the offset of its first bar, `pitch` the
  // distance from one bar to the next and `bar` the width drawn. Before the first layout the width
  // handed in is negative, but nothing is drawn from that result.
  const {group, pitch, bar, start} = barLayout({
    width: width - axis,
    groups: time_value_list.length,
    series: legend_list.length,
    letters: size * 0.9,
    longest: wide(Math.max(...time_value_list.map(label => label.length), 0)) + 6,
  });
  // One long number turns them all, so that the numbers of a chart stand alike: 3 digits at size
  // 10 need 17.4, so a pitch of 15 sets them upright.
  const isUpright = wide(digits) > pitch;

  // Leaves a line under the bars for the labels.
  const bottom = height - size - 14;
  // Leaves room above the highest bar for its number, which needs its full length when it stands
  // upright.
  const top = (isUpright ? wide(digits) : size) + 12;
  // SVG counts y downwards, so a higher value gives a smaller result. With height 320, size 10 and
  // level numbers, bottom is 296 and top 22: the highest step lands on 22, half of it on 159, and
  // zero or less on 296.
  const levelOf = (value: number) => bottom - (Math.max(value, 0) / highest) * (bottom - top);
  const whole = group * time_value_list.length;
  const letters = {fontSize: size, fontFamily: FontFamily.sfRegular, fill: Colors.text};
  const place = shown === undefined ? -1 : time_value_list.indexOf(shown);

  return (
    <View>
      <View
        style={[styles.frame, {height}]}
        onLayout={event => setWidth(event.nativeEvent.layout.width - 2)}
      >
        {width > 0 && time_value_list.length > 0 && (
          <>
            <View aria-hidden importantForAccessibility="no-hide-descendants">
              <Svg width={axis} height={height}>
                {steps.map(step => (
                  <Letters
                    key={step}
                    {...letters}
                    x={axis - 5}
                    y={levelOf(step) + size / 3}
                    textAnchor="end"
                  >
                    {step}
                  </Letters>
                ))}
              </Svg>
            </View>
            <ScrollView horizontal nestedScrollEnabled>
              <View aria-hidden importantForAccessibility="no-hide-descendants">
                <Svg width={whole} height={height}>
                  {steps.map(step => (
                    <Line
                      key={step}
                      x2={whole}
                      y1={levelOf(step)}
                      y2={levelOf(step)}
                      stroke={Colors.line}
                    />
                  ))}
                  {time_value_list.map((label, at) => (
                    <G key={at} x={at * group}>
                      {values[at]!.map((value, series) => {
                        // A missing value leaves its place in the group empty; the other bars
                        // don't move up, because their position comes from the series index. A
                        // value of 0 still gets its number, over a bar without height.
                        if (value === undefined) {
                          return null;
                        }
                        // Centres the bar within its pitch: with start 10, pitch 20 and bar 14,
                        // the second series begins at 10 + 20 + 3 = 33 and has its middle at 40.
                        const left = start + series * pitch + (pitch - bar) / 2;
                        const middle = left + bar / 2;
                        const level = levelOf(value);
                        return (
                          <G key={series}>
                            <Rect
                              x={left}
                              y={level}
                              width={bar}
                              height={bottom - level}
                              fill={color_list[series] ?? Colors.primary}
                            />
                            {isUpright ? (
                              <Letters
                                {...letters}
                                transform={`translate(${middle + size / 3} ${level - 4}) rotate(-90)`}
                              >
                                {value}
                              </Letters>
                            ) : (
                              <Letters {...letters} x={middle} y={level - 4} textAnchor="middle">
                                {value}
                              </Letters>
                            )}
                          </G>
                        );
                      })}
                      <Letters {...letters} x={group / 2} y={height - 8} textAnchor="middle">
                        {label}
                      </Letters>
                    </G>
                  ))}
                </Svg>
              </View>
              {time_value_list.map((label, at) => (
                <Pressable
                  key={at}
                  accessibilityRole="button"
                  accessibilityLabel={`${label}: ${legend_list
                    .map(name => `${name} ${amount(dataset[name]?.[label])}`)
                    .join(', ')}`}
                  onPress={() => setShown(shown === label ? undefined : label)}
                  style={[
                    styles.column,
                    {left: at * group, width: group, height},
                    shown === label && styles.chosen,
                  ]}
                />
              ))}
              {place >= 0 && (
                <View
                  aria-hidden
                  importantForAccessibility="no-hide-descendants"
                  pointerEvents="none"
                  style={[
                    styles.marker,
                    {
                      width: markerWidth,
                      left: Math.max(
                        Math.min((place + 0.5) * group - markerWidth / 2, whole - markerWidth - 4),
                        4,
                      ),
                    },
                  ]}
                >
                  <Text maxFontSizeMultiplier={mostGrowth} style={styles.markerText}>
                    {shown}
                  </Text>
                  {legend_list.map((name, series) => (
                    <View key={series} style={styles.markerLine}>
                      <Text
                        maxFontSizeMultiplier={mostGrowth}
                        style={[styles.markerText, styles.grows]}
                      >
                        {name}
                      </Text>
                      <Text maxFontSizeMultiplier={mostGrowth} style={styles.markerText}>
                        {amount(dataset[name]?.[shown!])}
                      </Text>
                    </View>
                  ))}
                </View>
              )}
            </ScrollView>
          </>
        )}
      </View>
      {Boolean(chartData.title) && <Text style={styles.title}>{chartData.title}</Text>}
      {comeFrom !== 'loginInfo' && <ChartLegend names={legend_list} colours={color_list} />}
    </View>
  );
};

/** Which colour means what; also for the heading of a chart without its own legend. */
export const ChartLegend = ({names, colours}: {names: string[]; colours: string[]}) => (
  <View style={styles.legend}>
    {names.map((name, at) => (
      <View key={at} style={styles.entry}>
        <View style={[styles.square, {backgroundColor: colours[at] ?? Colors.primary}]} />
        <Text style={styles.entryText}>{name}</Text>
      </View>
    ))}
  </View>
);

const teal = '#00796B';

const styles = StyleSheet.create({
  frame: {flexDirection: 'row', borderWidth: 1, borderColor: teal, backgroundColor: Colors.white},
  column: {position: 'absolute', top: 0},
  chosen: {backgroundColor: '#00796B14'},
  marker: {
    position: 'absolute',
    top: 4,
    padding: 8,
    borderRadius: 6,
    backgroundColor: '#00695C',
  },
  markerLine: {flexDirection: 'row', gap: 8},
  markerText: {...texts.small, color: Colors.white},
  grows: {flex: 1},
  title: {...texts.small, marginTop: 4, textAlign: 'right'},
  legend: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 10, rowGap: 7, marginVertical: 8},
  entry: {flexDirection: 'row', alignItems: 'center', gap: 6},
  square: {width: 14, height: 14},
  entryText: {...texts.fact, color: '#1B7F3B'},
});
