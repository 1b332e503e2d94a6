import {Pressable, StyleSheet, Text, type ViewStyle} from 'react-native';

type Look = {
  title: string;
  titleColor?: string;
  bgColor?: string;
  fontFamily?: string;
  borderColor?: string;
};

/** What a press on the button of a given title calls. */
type Presses = Record<string, (() => void) | undefined>;

/** The core of the buttons below: the title is the text and chooses the handler; others do nothing. */
const TitleButton = ({
  title,
  titleColor = '#000000',
  bgColor,
  fontFamily,
  borderColor,
  presses,
  style,
  room = 10,
}: Look & {presses: Presses; style: ViewStyle; room?: number}) => (
  <Pressable
    accessibilityRole="button"
    hitSlop={{top: 7, bottom: 7}}
    onPress={() => Object.hasOwn(presses, title) && presses[title]?.()}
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

type Handler = () => void;

type ButtonViewProps = Look & {
  btnRejected?: Handler;
  btnApproved?: Handler;
  btnApply?: Handler;
  btnClicked?: Handler;
  readMore?: (title: string) => void;
};

export const ButtonView = (props: ButtonViewProps) => (
  <TitleButton
    {...props}
    style={styles.low}
    presses={{
      Rejected: props.btnRejected,
      Approved: props.btnApproved,
      Apply: props.btnApply,
      Save: props.btnClicked,
      'Read More': () => props.readMore?.('Read More'),
      'Read less': () => props.readMore?.('Read less'),
    }}
  />
);

type TitleHandler = (title: string) => void;

type BorderButtonProps = Look & {
  btnReset?: TitleHandler;
  btnApply?: TitleHandler;
  fillMarks?: TitleHandler;
  btnCancel?: TitleHandler;
  btnSave?: TitleHandler;
};

/** As high as its container; every handler gets the title. */
export const BorderButton = ({
  btnReset,
  btnApply,
  fillMarks,
  btnCancel,
  btnSave,
  ...look
}: BorderButtonProps) => {
  const handlers = {
    Reset: btnReset,
    Apply: btnApply,
    'Fill Marks': fillMarks,
    Cancel: btnCancel,
    Save: btnSave,
    Submit: btnSave,
  };
  const presses = Object.fromEntries(
    Object.entries(handlers).map(([title, handler]) => [title, () => handler?.(title)]),
  );
  return <TitleButton {...look} style={styles.bordered} presses={presses} />;
};

type ApprovalButtonProps = Look & {
  btnRejected?: Handler;
  btnApproved?: Handler;
  btnApply?: Handler;
  btnCancel?: Handler;
  btnAddRemark?: Handler;
  btnReject?: Handler;
};

export const ApprovalButtonView = (props: ApprovalButtonProps) => (
  <TitleButton
    {...props}
    style={styles.apart}
    room={20}
    presses={{
      Rejected: props.btnRejected,
      Approved: props.btnApproved,
      ACCEPT: props.btnApproved,
      Apply: props.btnApply,
      Cancel: props.btnCancel,
      CANCEL: props.btnCancel,
      'Add Remark': props.btnAddRemark,
      REJECT: props.btnReject,
      Reject: props.btnReject,
    }}
  />
);

export const ButtonViewWithoutMargin = (
  props: Look & {btnReject?: Handler; btnApprove?: Handler},
) => (
  <TitleButton
    {...props}
    style={styles.small}
    presses={{Reject: props.btnReject, Approve: props.btnApprove}}
  />
);

const styles = StyleSheet.create({
  button: {flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 5},
  low: {height: 40},
  bordered: {alignSelf: 'stretch', borderWidth: 1},
  apart: {height: 40, margin: 10},
  small: {height: 30, margin: 5},
});
