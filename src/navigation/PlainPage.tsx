/*
 * Draws a centred page with a title, a text and up to two buttons. Try Again runs the step that
 * the caller hands in. Go back asks the shared navigation container instead of screen props, so
 * the page can also be drawn by a parent that has no `navigation` to pass on.
 */
import {Pressable, StyleSheet, Text, View} from 'react-native';

import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {container} from './container';

/**
 * Without `onRetry` there is no Try Again button.
 */
type Props = {title: string; text: string; onRetry?: () => void};

/** Stands where a screen cannot be shown. It needs nothing that has to be fetched first. */
export const PlainPage = ({title, text, onRetry}: Props) => (
  <View style={styles.page}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <Text style={styles.text}>{text}</Text>
    {onRetry && (
      <Pressable accessibilityRole="button" onPress={onRetry} style={styles.button}>
        <Text style={styles.buttonTitle}>Try Again</Text>
      </Pressable>
    )}
    {container.isReady() && container.canGoBack() && (
      <Pressable accessibilityRole="button" onPress={() => container.goBack()} style={styles.back}>
        <Text style={styles.backTitle}>Go back</Text>
      </Pressable>
    )}
  </View>
);

/**
 * Shared text styles are spread first, so the alignment and colours after them win.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 30,
    gap: 16,
    backgroundColor: Colors.white,
  },
  title: {...texts.title, textAlign: 'center'},
  text: {...texts.body, textAlign: 'center', color: Colors.quietText},
  button: {
    paddingVertical: 14,
    paddingHorizontal: 30,
    borderRadius: 6,
    backgroundColor: Colors.primary,
  },
  buttonTitle: {...texts.name, color: Colors.white},
  back: {padding: 12},
  backTitle: {...texts.name, color: Colors.primaryText},
});
