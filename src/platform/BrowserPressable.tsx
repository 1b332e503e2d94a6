/*
 * Draws a single View and leaves the timing of presses to react-native-web's usePressEvents. The
 * press props are gathered into one config, and the pressed flag that the hook reports back is
 * handed to style and children when these are functions.
 */
import {useRef, useState, type Ref} from 'react';
import {StyleSheet, View, type PressableProps, type ViewStyle} from 'react-native';
import useMergeRefs from 'react-native-web/dist/modules/useMergeRefs';
import usePressEvents from 'react-native-web/dist/modules/usePressEvents';

type Props = PressableProps & {ref?: Ref<View>; delayPressIn?: number; delayPressOut?: number};

/**
 * What a browser's build draws as react-native's `Pressable` (metro.config.js). The standard one also
 * follows the mouse and the focus, and is drawn anew each time, which no phone could show.
 */
export default function Pressable({
  ref,
  children,
  style,
  disabled,
  delayLongPress,
  delayPressIn,
  delayPressOut,
  onLongPress,
  onPress,
  onPressIn,
  onPressOut,
  onPressMove,
  ...box
}: Props) {
  const [pressed, setPressed] = useState(false);
  // The press hook needs the element itself, so this ref is merged with the caller's and both get
  // filled.
  const host = useRef<View>(null);
  const config = {
    delayLongPress,
    delayPressStart: delayPressIn,
    delayPressEnd: delayPressOut,
    disabled,
    onLongPress,
    onPress,
    onPressChange: setPressed,
    onPressStart: onPressIn,
    onPressMove,
    onPressEnd: onPressOut,
  };
  // Style functions may read all three flags; the last two stay false here, so only a press
  // changes the look.
  const state = {pressed, hovered: false, focused: false};
  // The order of the props decides: a caller's tabIndex replaces the default, while the press
  // handlers come after the caller's props and win over any of the same name.
  return (
    <View
      tabIndex={disabled ? -1 : 0}
      {...box}
      {...usePressEvents(host, config)}
      aria-disabled={disabled ?? undefined}
      ref={useMergeRefs(ref, host)}
      style={[
        disabled ? styles.disabled : styles.active,
        typeof style === 'function' ? style(state) : style,
      ]}
    >
      {typeof children === 'function' ? children(state) : children}
    </View>
  );
}

const styles = StyleSheet.create({
  active: {cursor: 'pointer', touchAction: 'manipulation'} as ViewStyle,
  disabled: {pointerEvents: 'box-none'},
});
