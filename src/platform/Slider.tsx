import KitSlider from '@react-native-community/slider';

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
export const Slider = ({label, maximum, valueText, colours, onSlide, ...props}: SliderProps) => (
  <KitSlider
    accessibilityLabel={label}
    accessibilityValue={{text: valueText}}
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
);
