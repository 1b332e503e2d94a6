import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {ActivityIndicator, Pressable, ScrollView, StyleSheet, Text, View} from 'react-native';

import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {LiveText} from '@/components/text/LiveText';
import type {AppNavigation} from '@/navigation/params';
import {onReconnect} from '@/platform/network';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import type {Phase} from './phase';

type Props = {end: Phase; isBusy: boolean; onRetry: () => void};

const textOf = ({reason, hasArrived}: Phase) => {
  if (!reason) {
    return 'Your answers are being handed in.';
  }
  return hasArrived
    ? 'Your answers have arrived. Your school says:'
    : 'Your answers could not be handed in yet. On this page they are sent again and again until your school has them.';
};

/** Stands in place of a paper whose time is over, until the school has the answers. */
export const ClosedPaper = ({end, isBusy, onRetry}: Props) => {
  const navigation = useNavigation<AppNavigation>();
  const retry = useEffectEvent(onRetry);
  useEffect(() => onReconnect(() => retry()), []);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Text accessibilityRole="header" style={[texts.title, styles.text]}>
        Your time is over
      </Text>
      <LiveText style={[texts.body, styles.text]}>{textOf(end)}</LiveText>
      {end.reason ? (
        <Text style={[end.hasArrived ? texts.name : texts.error, styles.text]}>{end.reason}</Text>
      ) : null}
      <View style={styles.foot}>
        {isBusy || !end.reason ? (
          <ActivityIndicator size="large" color={Colors.primary} accessibilityLabel="Handing in" />
        ) : (
          <PrimaryButton buttonTitle="Try Again" onPress={onRetry} />
        )}
      </View>
      <Pressable
        accessibilityRole="button"
        onPress={() => navigation.navigate('QuizMainScreen', undefined, {pop: true})}
        style={({pressed}) => [styles.leave, pressed && styles.pressed]}
      >
        <Text style={[texts.link, styles.text]}>Back to your tests</Text>
      </Pressable>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 30, gap: 14},
  text: {textAlign: 'center'},
  foot: {minHeight: 60, justifyContent: 'center'},
  leave: {minHeight: 44, justifyContent: 'center', paddingHorizontal: 16},
  pressed: {opacity: 0.6},
});
