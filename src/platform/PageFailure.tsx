import type {ReactNode} from 'react';
import {Pressable, StyleSheet, Text, View} from 'react-native';

import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {useAnnounced} from './announce';
import {OpenOutside} from './OpenOutside';

type Props = {
  address: string;
  /** the page has a way to the browser already */
  opensOutside?: boolean;
  /** stands alone in place of everything else */
  failure?: ReactNode;
  onRetry?: () => void;
};

const Reason = ({children}: {children: string}) => (
  <Text {...useAnnounced(children)} style={[texts.body, styles.text]}>
    {children}
  </Text>
);

/** Covers a page that could not be loaded. */
export const PageFailure = ({address, opensOutside, failure, onRetry}: Props) => (
  <View style={[StyleSheet.absoluteFill, styles.cover]}>
    {failure ?? <Reason>This page could not be loaded.</Reason>}
    {!failure && onRetry && (
      <Pressable
        accessibilityRole="button"
        onPress={onRetry}
        style={({pressed}) => [styles.button, pressed && styles.pressed]}
      >
        <Text style={[texts.value, styles.buttonTitle]}>Try Again</Text>
      </Pressable>
    )}
    {!failure && !opensOutside && <OpenOutside address={address} />}
  </View>
);

const styles = StyleSheet.create({
  cover: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 16,
    backgroundColor: Colors.white,
  },
  text: {textAlign: 'center'},
  button: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 25,
    borderRadius: 6,
    backgroundColor: Colors.primary,
  },
  pressed: {opacity: 0.75},
  buttonTitle: {color: Colors.white},
});
