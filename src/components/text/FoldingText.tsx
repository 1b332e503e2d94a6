import {useRef, useState} from 'react';
import {Platform, StyleSheet, Text, View, type StyleProp, type TextStyle} from 'react-native';

import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {LinkText} from './LinkText';

type Props = {
  text: string;
  /** lines shown while folded */
  lines?: number;
  /** texts up to this length are shown whole */
  shortest?: number;
  more?: string;
  less?: string;
  style?: StyleProp<TextStyle>;
  linkStyle?: StyleProp<TextStyle>;
};

/** A long text cut to some lines, with a link that shows the rest. */
export const FoldingText = ({
  text,
  lines = 2,
  shortest = 50,
  more = 'Read more',
  less = 'Read Less',
  style,
  linkStyle,
}: Props) => {
  // Both belong to a text, not to a place: a list reuses its rows for other records.
  const [unfolded, setUnfolded] = useState<string>();
  const [fitting, setFitting] = useState<string>();
  const folded = useRef<Text>(null);
  const wholeHeight = useRef(0);

  if (text.length <= shortest) {
    return <Text style={[styles.text, style]}>{text}</Text>;
  }
  const isOpen = unfolded === text;
  const measure = (height: number) => {
    if (isOpen) {
      return;
    }
    const node = folded.current as unknown as HTMLElement | null;
    const whole = Platform.OS === 'web' ? (node?.scrollHeight ?? 0) : wholeHeight.current;
    setFitting(whole && whole <= height + 2 ? text : undefined);
  };
  return (
    // Another text in the same place may be as high; without a new start nobody would be told to measure it.
    <View key={text}>
      {Platform.OS !== 'web' && !isOpen && (
        <Text
          aria-hidden
          importantForAccessibility="no-hide-descendants"
          onLayout={({nativeEvent}) => (wholeHeight.current = nativeEvent.layout.height)}
          style={[styles.text, style, styles.ruler]}
        >
          {text}
        </Text>
      )}
      <Text
        ref={folded}
        numberOfLines={isOpen ? undefined : lines}
        onLayout={({nativeEvent}) => measure(nativeEvent.layout.height)}
        style={[styles.text, style]}
      >
        {text}
      </Text>
      {fitting !== text && (
        <LinkText
          text={isOpen ? less : more}
          role="button"
          aria-expanded={isOpen}
          onPress={() => setUnfolded(isOpen ? undefined : text)}
          style={styles.link}
          textStyle={linkStyle}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  text: {...texts.detail, color: Colors.text},
  ruler: {position: 'absolute', left: 0, right: 0, opacity: 0},
  link: {alignSelf: 'flex-start', marginVertical: -8},
});
