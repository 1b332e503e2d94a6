import {useState} from 'react';
import {StyleSheet, Switch, Text, View} from 'react-native';

import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {saysYes, useSending} from '@/components/forms/useSending';
import {ProgressRing} from '@/components/lists/ProgressRing';
import type {ChipColours} from '@/components/lists/StatusChip';
import {PopupHeading} from '@/components/popups/HangingCard';
import {ModalFrame} from '@/components/popups/ModalFrame';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {LoadingModal} from '@/components/states/LoadingModal';
import type {ApiReply} from '@/contract/common';
import type {FailureKind} from '@/lib/failureText';
import {showDialog} from '@/platform/alert';
import {useOnline} from '@/platform/network';
import {mostGrowth} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors} from '@/styling/variables';

import {saveInTurn} from './saveInTurn';

type Props = {
  isOpen: boolean;
  question: string;
  /** whose marks these are, and of which day, in words */
  title: string;
  day: string;
  /** It was today when the roster opened. */
  isDayOver: boolean;
  /** how many students have each status */
  counts: readonly {name: string; count: number; colours: ChipColours}[];
  total: number;
  hasSms?: boolean;
  save: (sendsSms: boolean) => Promise<ApiReply | undefined>;
  onSaved: () => void;
  onClose: () => void;
};

const notConfirmed = 'The attendance is not confirmed yet.';
/** How the attendance stands after a failure. */
const titles: Partial<Record<FailureKind, string>> = {
  refused: 'The attendance was not saved.',
  offline: notConfirmed,
  fault: notConfirmed,
};

/**
 * The rosters whose parents have an SMS from this phone, or may have: one goes out with each save that
 * arrives, also where its answer is lost and the page is closed.
 */
const texted = new Set<string>();

/** A browser has a colour of its own for the thumb of a switch that is on. */
const thumb = {activeThumbColor: Colors.white};

/** Asks before a roster is saved. It stays open until the school has answered. */
export const SaveSheet = ({
  isOpen,
  question,
  title,
  day,
  isDayOver,
  counts,
  total,
  hasSms = false,
  save,
  onSaved,
  onClose,
}: Props) => {
  const flexBasis = useLargeLetters() ? '45%' : '29%';
  const [sendsSms, setSendsSms] = useState(false);
  const roster = `${title} ${day}`;
  const wasOnline = useOnline();
  const deliver = async (withSms: boolean) => {
    const reply = await save(withSms);
    if (withSms && saysYes(reply)) {
      texted.add(roster);
    }
    return reply;
  };
  const sending = useSending(saveInTurn(deliver), {
    isSent: saysYes,
    onSent: reply => {
      onSaved();
      onClose();
      ShowAlert(reply?.message || 'The attendance has been saved.');
    },
    onRefused: (message, kind) => {
      // Without a connection nothing has left the phone.
      if (sendsSms && wasOnline && kind !== 'refused') {
        texted.add(roster);
      }
      showDialog({title: titles[kind], message});
    },
  });
  const send = () => {
    if (!sendsSms || !texted.has(roster)) {
      void sending.run(sendsSms);
      return;
    }
    showDialog({
      title: 'The parents may already have an SMS.',
      message: 'Do you want to send them another one?',
      buttons: [
        {text: 'Cancel', style: 'cancel'},
        {text: 'Save without SMS', onPress: () => void sending.run(false)},
        {text: 'Send SMS', onPress: () => void sending.run(true)},
      ],
    });
  };
  const submit = () => {
    if (!isDayOver) {
      send();
      return;
    }
    showDialog({
      title: `This is the attendance of ${day}.`,
      message: 'That day is over. Do you want to save it all the same?',
      buttons: [
        {text: 'Cancel', style: 'cancel'},
        {text: 'Save', onPress: send},
      ],
    });
  };
  return (
    <ModalFrame isModalVisible={isOpen} toggleModal={onClose} label={question}>
      <View style={styles.sheet}>
        <View>
          <PopupHeading>{question}</PopupHeading>
          <Text style={texts.value}>{day}</Text>
        </View>
        <View style={styles.counts}>
          {counts.map(({name, count, colours: {color, ...box}}) => (
            <View key={name} style={[styles.count, box, {flexBasis}]}>
              <ProgressRing
                value={total ? count / total : 0}
                label={name}
                colour={color}
                size={48}
                thickness={5}
              >
                <Text maxFontSizeMultiplier={mostGrowth} style={texts.name}>
                  {count}
                </Text>
              </ProgressRing>
              <Text style={styles.name}>{name}</Text>
            </View>
          ))}
        </View>
        {hasSms && (
          <View>
            <View style={styles.sms}>
              <Text style={texts.name}>Send SMS</Text>
              <Switch
                accessibilityLabel="Send SMS"
                value={sendsSms}
                onValueChange={setSendsSms}
                trackColor={{false: '#9E9E9E', true: Colors.primary}}
                thumbColor={sendsSms ? Colors.white : '#F1F1F1'}
                {...thumb}
              />
            </View>
            <Text style={texts.detail}>This will send notifications to Parent</Text>
          </View>
        )}
        <PrimaryButton buttonTitle="SAVE CHANGES" onPress={submit} buttonStyle={styles.button} />
      </View>
      <LoadingModal isModalVisible={sending.busy} title="Saving" />
    </ModalFrame>
  );
};

const styles = StyleSheet.create({
  sheet: {gap: 16, paddingBottom: 24, paddingHorizontal: 20},
  counts: {flexDirection: 'row', flexWrap: 'wrap', gap: 10},
  count: {
    flexGrow: 1,
    alignItems: 'center',
    gap: 6,
    padding: 10,
    borderWidth: 1,
    borderRadius: 12,
  },
  name: {...texts.fact, textAlign: 'center'},
  sms: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  button: {minHeight: 48},
});
