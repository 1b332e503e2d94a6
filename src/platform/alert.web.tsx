/*
 * Shows alerts in a browser one at a time, from a queue that lives outside React. showDialog
 * appends to the queue and tells the subscribers; AlertHost reads the first entry and draws it in
 * a Modal. Pressing a button takes its alert out, so that the next one moves up, and then runs the
 * button's step. Until an AlertHost is mounted, alerts just stay queued.
 */
import {useSyncExternalStore} from 'react';
import {Modal, Pressable, ScrollView, StyleSheet, Text, View} from 'react-native';

import {Colors, FontFamily, FontSize} from '@/styling/variables';

import type {AlertButton, AlertTexts} from './alert';
import {useBackButton} from './backButton';
import {FadeIn} from './FadeIn';
import {boundButtons} from './openPopups';
import {ToastHost} from './toast';

/** Alerts wait for each other; the first one is on the screen. */
let waiting: (AlertTexts & {id: number})[] = [];
/**
 * Tells apart alerts with the same text. As the key of the Modal, a new id also mounts a fresh
 * one.
 */
let lastId = 0;
const listeners = new Set<() => void>();

/**
 * The array is replaced, not altered. useSyncExternalStore compares waiting[0] by identity, and
 * appending keeps that object, so a second alert doesn't redraw the first.
 */
const change = (next: typeof waiting) => {
  waiting = next;
  listeners.forEach(listener => listener());
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const showDialog = ({buttons, ...texts}: AlertTexts) =>
  change([...waiting, {...texts, buttons: boundButtons(buttons), id: ++lastId}]);

const ok: AlertButton = {text: 'OK'};

export const AlertHost = () => {
  const alert = useSyncExternalStore(subscribe, () => waiting[0]);
  // An empty list counts like a missing one and gives the single OK; of five buttons the last two
  // are dropped.
  const buttons = alert?.buttons?.length ? alert.buttons.slice(0, 3) : [ok];
  const press = (button: AlertButton) => {
    // Goes by id, so a late press can't take away the alert that came next. The removal precedes
    // the step, so an alert shown by the step lines up behind those still waiting.
    change(waiting.filter(({id}) => id !== alert?.id));
    button.onPress?.();
  };
  // The button that leaving without a choice stands for: the cancel one, or else the only one.
  // With "Yes" and "No" and no cancel style there is none, and the alert stays.
  const wayOut =
    buttons.find(({style}) => style === 'cancel') ??
    (buttons.length === 1 ? buttons[0] : undefined);
  const leave = () => {
    if (wayOut) {
      press(wayOut);
    }
    // Also without a way out the press counts as handled, so handlers registered earlier aren't
    // asked and the page stays.
    return true;
  };
  useBackButton(leave, !!alert);
  if (!alert) {
    return null;
  }
  const heading = alert.title || alert.message;
  const body = alert.title ? alert.message : undefined;
  return (
    <Modal key={alert.id} transparent visible onRequestClose={leave}>
      <ToastHost inPopup />
      <View style={styles.backdrop}>
        <FadeIn style={styles.card}>
          <View
            role="alertdialog"
            aria-label={[heading, body].filter(Boolean).join(' ')}
            style={styles.content}
          >
            <ScrollView style={styles.texts}>
              <Text style={[styles.heading, !alert.title && styles.loneText]}>{heading}</Text>
              {!!body && <Text style={styles.body}>{body}</Text>}
            </ScrollView>
            <View style={styles.buttons}>
              {buttons.map((button, index) => (
                <Pressable
                  key={index}
                  role="button"
                  onPress={() => press(button)}
                  style={({pressed}) => [styles.button, pressed && styles.pressed]}
                >
                  <Text
                    style={[
                      styles.buttonText,
                      button.style === 'destructive' && styles.destructive,
                    ]}
                  >
                    {button.text}
                  </Text>
                </Pressable>
              ))}
            </View>
          </View>
        </FadeIn>
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 30,
    backgroundColor: 'rgba(15, 38, 65, 0.5)',
  },
  card: {
    flexShrink: 1,
    width: '100%',
    maxWidth: 340,
    paddingTop: 24,
    paddingBottom: 10,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  content: {flexShrink: 1},
  texts: {flexGrow: 0, flexShrink: 1},
  heading: {
    paddingHorizontal: 24,
    fontFamily: FontFamily.pfBold,
    fontSize: FontSize.large,
    lineHeight: 25,
    color: Colors.text,
  },
  loneText: {fontFamily: FontFamily.sfRegular, fontSize: FontSize.xRegular, lineHeight: 24},
  body: {
    paddingHorizontal: 24,
    paddingTop: 10,
    fontFamily: FontFamily.sfRegular,
    fontSize: FontSize.xRegular,
    lineHeight: 23,
    color: Colors.text,
    opacity: 0.75,
  },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    paddingTop: 14,
    paddingHorizontal: 12,
  },
  button: {
    minHeight: 44,
    minWidth: 64,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 8,
  },
  pressed: {backgroundColor: `${Colors.primary}26`},
  buttonText: {
    textAlign: 'center',
    fontFamily: FontFamily.pfBold,
    fontSize: FontSize.xRegular,
    color: Colors.secondary,
  },
  destructive: {color: Colors.error},
});
