import CommunitySlider from '@react-native-community/slider';
import {Platform, View, type AccessibilityActionEvent} from 'react-native';

export type SliderProps = {
  label: string;
  value: number;
  maximum: number;
  /** the value in words, for screen readers */
  valueText: string;
  disabled?: boolean;
  /** of the part up to the value and of the rest */
  colours: [string, string];
  onSlideStart: () => void;
  onSlide: (value: number) => void;
  onSlideComplete: () => void;
};

/** A track with a thumb, in whole steps from 0. */
export const Slider = ({label, maximum, valueText, colours, onSlide, ...props}: SliderProps) => {
  /** Twenty steps from end to end. */
  const move = ({nativeEvent: {actionName}}: AccessibilityActionEvent) => {
    const step = Math.max(1, Math.round(maximum / 20)) * (actionName === 'increment' ? 1 : -1);
    props.onSlideStart();
    onSlide(Math.min(Math.max(Math.floor(props.value) + step, 0), maximum));
    props.onSlideComplete();
  };
  const names = {accessibilityLabel: label, accessibilityValue: {text: valueText}};
  // VoiceOver can't move the package's slider; TalkBack can.
  const adjustable = Platform.OS === 'ios' && {
    ...names,
    accessible: true,
    accessibilityRole: 'adjustable' as const,
    accessibilityState: {disabled: props.disabled},
    accessibilityActions: [{name: 'increment'}, {name: 'decrement'}],
    onAccessibilityAction: move,
  };
  return (
    <View {...adjustable} style={{width: '100%'}}>
      <CommunitySlider
        {...names}
        minimumValue={0}
        maximumValue={maximum}
        step={1}
        value={props.value}
        disabled={props.disabled}
        onSlidingStart={props.onSlideStart}
        onSlidingComplete={props.onSlideComplete}
        onValueChange={onSlide}
        minimumTrackTintColor={colours[0]}
        maximumTrackTintColor={colours[1]}
        thumbTintColor={colours[0]}
        style={{width: '100%', height: 36}}
      />
    </View>
  );
};
