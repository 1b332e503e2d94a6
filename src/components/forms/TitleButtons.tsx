import {Pressable, StyleSheet, Text, type ViewStyle} from 'react-native';

import {Colors} from '@/styling/variables';

type Look = {
  titleColor?: string;
  bgColor?: string;
  fontFamily?: string;
  borderColor?: string;
};

/** The core of the buttons below. */
const TitleButton = ({
  title,
  titleColor = Colors.black,
  bgColor,
  fontFamily,
  borderColor,
  onPress,
  style,
  room = 10,
}: Look & {title: string; onPress: () => void; style: ViewStyle; room?: number}) => (
  <Pressable
    accessibilityRole="button"
    hitSlop={{top: 7, bottom: 7}}
    onPress={onPress}
    style={({pressed}) => [
      styles.button,
      {backgroundColor: bgColor, borderColor, opacity: pressed ? 0.7 : 1},
      style,
    ]}
  >
    <Text numberOfLines={1} style={{marginHorizontal: room, color: titleColor, fontFamily}}>
      {title}
    </Text>
  </Pressable>
);

/** A title of the table with the handler that it chooses; the other handlers may be there too. */
type Titled<Handlers extends Record<string, string>, Handler> = Look &
  Partial<Record<Handlers[keyof Handlers], Handler>> &
  {[Title in keyof Handlers]: {title: Title} & Record<Handlers[Title], Handler>}[keyof Handlers];

const plainHandlers = {
  Rejected: 'btnRejected',
  Approved: 'btnApproved',
  Apply: 'btnApply',
  Save: 'btnClicked',
  'Read More': 'readMore',
  'Read less': 'readMore',
} as const;

/** Only `readMore` needs the title, to tell its two apart. */
export const ButtonView = (props: Titled<typeof plainHandlers, (title: string) => void>) => (
  <TitleButton
    {...props}
    style={styles.low}
    onPress={() => props[plainHandlers[props.title]]?.(props.title)}
  />
);

const borderHandlers = {
  Reset: 'btnReset',
  Apply: 'btnApply',
  'Fill Marks': 'fillMarks',
  Cancel: 'btnCancel',
  Save: 'btnSave',
  Submit: 'btnSave',
} as const;

/** As high as its container; every handler gets the title. */
export const BorderButton = (props: Titled<typeof borderHandlers, (title: string) => void>) => (
  <TitleButton
    {...props}
    style={styles.bordered}
    onPress={() => props[borderHandlers[props.title]]?.(props.title)}
  />
);

const approvalHandlers = {
  Rejected: 'btnRejected',
  Approved: 'btnApproved',
  ACCEPT: 'btnApproved',
  Apply: 'btnApply',
  Cancel: 'btnCancel',
  CANCEL: 'btnCancel',
  'Add Remark': 'btnAddRemark',
  REJECT: 'btnReject',
  Reject: 'btnReject',
} as const;

export const ApprovalButtonView = (props: Titled<typeof approvalHandlers, () => void>) => (
  <TitleButton
    {...props}
    style={styles.apart}
    room={20}
    onPress={() => props[approvalHandlers[props.title]]?.()}
  />
);

const smallHandlers = {Reject: 'btnReject', Approve: 'btnApprove'} as const;

export const ButtonViewWithoutMargin = (props: Titled<typeof smallHandlers, () => void>) => (
  <TitleButton
    {...props}
    style={styles.small}
    onPress={() => props[smallHandlers[props.title]]?.()}
  />
);

const styles = StyleSheet.create({
  button: {flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 5},
  low: {height: 40},
  bordered: {alignSelf: 'stretch', borderWidth: 1},
  apart: {height: 40, margin: 10},
  small: {height: 30, margin: 5},
});
