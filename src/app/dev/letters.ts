/*
 * Patches Text, TextInput and Dimensions.get in place, so that later renders get larger letters
 * and code that asks for the window reads `factor` as its font scale. Each call wraps what it
 * finds, so a second call would enlarge the letters twice.
 */
import {Dimensions, StyleSheet, Text, TextInput, type TextProps} from 'react-native';

type Render = {render: (props: TextProps, ref: unknown) => unknown};

/** Shows all letters larger, as a phone does whose user asks for it: browsers have no such setting. */
export const enlargeLetters = (factor: number) => {
  for (const component of [Text, TextInput] as unknown as Render[]) {
    const {render} = component;
    component.render = (props, ref) => {
      const {fontSize, lineHeight} = StyleSheet.flatten(props.style) ?? {};
      // Factor 2 with a limit of 1.3 gives 1.3; a limit of 0 or none leaves 2.
      const scale =
        props.allowFontScaling === false
          ? 1
          : Math.min(factor, props.maxFontSizeMultiplier || factor);
      const larger = {
        ...(fontSize && {fontSize: fontSize * scale}),
        ...(lineHeight && {lineHeight: lineHeight * scale}),
      };
      return render({...props, style: [props.style, larger]}, ref);
    };
  }
  const measure = Dimensions.get;
  Dimensions.get = name => ({...measure(name), fontScale: factor});
};
