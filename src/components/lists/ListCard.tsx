import type {ReactNode} from 'react';
import {Platform, Pressable, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';

import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors} from '@/styling/variables';

type Props = {
  children: ReactNode;
  onPress?: () => void;
  /** The content holds buttons, one of which does the same as `onPress`: the card is none itself. */
  hasButtons?: boolean;
  /** what a screen reader says instead of all texts of the card */
  label?: string;
  /** a tap is being answered */
  busy?: boolean;
  /** the content stands side by side: a picture and its texts */
  isRow?: boolean;
  /** over a thin line at the top: a number and a status, a date */
  header?: ReactNode;
  /** a coloured ground under the header */
  headerColour?: string;
  /** under a thin line at the bottom; may hold buttons, beside which a tap does `onPress` */
  footer?: ReactNode;
  /** a button over the content's lower right corner, where the content leaves room for it */
  corner?: ReactNode;
  /** a bar along the left edge, for a subject's or a status's colour */
  edge?: string;
  /** the card that the user opened last: outlined, in the colour of its edge, and raised */
  isMarked?: boolean;
  /** of the content */
  style?: StyleProp<ViewStyle>;
};

/** The card of every list. It keeps its distance to the card above and to both sides. */
export const ListCard = ({
  children,
  onPress,
  hasButtons = false,
  label,
  busy,
  isRow,
  header,
  headerColour,
  footer,
  corner,
  edge,
  isMarked,
  style,
}: Props) => {
  const isLarge = useLargeLetters();
  const bottom = [styles.line, styles.footer, isLarge && styles.wrapped];
  const content = (
    <>
      {header && (
        <View style={[styles.line, styles.header, {backgroundColor: headerColour}]}>{header}</View>
      )}
      <View style={[styles.content, isRow && styles.row, style]}>{children}</View>
    </>
  );
  return (
    <View
      style={[styles.card, isMarked && [styles.marked, edge !== undefined && {borderColor: edge}]]}
    >
      {edge && <View style={[styles.edge, {backgroundColor: edge}]} />}
      {onPress ? (
        <Pressable
          accessible={!hasButtons}
          tabIndex={hasButtons ? -1 : 0}
          accessibilityRole={hasButtons ? undefined : 'button'}
          accessibilityLabel={label}
          aria-busy={Platform.OS === 'android' ? undefined : busy} // there it stays "busy" for ever
          onPress={onPress}
          style={({pressed}) => pressed && styles.pressed}
        >
          {content}
        </Pressable>
      ) : (
        content
      )}
      {corner && <View style={styles.corner}>{corner}</View>}
      {footer &&
        (onPress ? (
          // Only for fingers: screen readers and keyboards have the button above.
          <Pressable
            accessible={false}
            tabIndex={-1}
            onPress={onPress}
            style={({pressed}) => [bottom, pressed && styles.pressed]}
          >
            {footer}
          </Pressable>
        ) : (
          <View style={bottom}>{footer}</View>
        ))}
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    marginTop: 12,
    marginHorizontal: 16,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.line,
    backgroundColor: Colors.white,
  },
  marked: {borderColor: Colors.primary, boxShadow: '0px 3px 10px rgba(15, 38, 65, 0.2)'},
  edge: {position: 'absolute', zIndex: 1, top: 0, bottom: 0, left: 0, width: 4},
  pressed: {backgroundColor: Colors.tint},
  content: {padding: 14, gap: 6},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 14,
    borderColor: Colors.line,
  },
  corner: {position: 'absolute', right: 0, bottom: 0},
  header: {minHeight: 44, paddingVertical: 8, borderBottomWidth: 1},
  wrapped: {flexWrap: 'wrap'},
  footer: {minHeight: 48, paddingVertical: 6, borderTopWidth: 1},
});
