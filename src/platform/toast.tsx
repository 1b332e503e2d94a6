import {useEffect, useId, useSyncExternalStore} from 'react';
import {AccessibilityInfo, Platform, Pressable, StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {shadowColours} from '@/styling/colours';
import {useCurrentTheme} from '@/styling/theme';
import {Colors} from '@/styling/variables';

import {FadeIn} from './FadeIn';

type Kind = 'danger' | 'success';
type ToastTexts = {text: string; kind?: Kind; duration?: number};
type Toast = {id: number; text: string; kind?: Kind; timer: ReturnType<typeof setTimeout>};

/** Every open pop-up brings a host of its own; the one that opened last shows the toasts. */
let state: {toasts: Toast[]; hosts: string[]} = {toasts: [], hosts: []};
let lastId = 0;
const listeners = new Set<() => void>();

const change = (next: Partial<typeof state>) => {
  state = {...state, ...next};
  listeners.forEach(listener => listener());
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

const hide = (toast: Toast) => {
  clearTimeout(toast.timer);
  change({toasts: state.toasts.filter(({id}) => id !== toast.id)});
};

/** A text that is still on the screen is not shown twice: its time starts again. Gives back how to hide it early. */
export const showToast = ({text, kind, duration = 5000}: ToastTexts) => {
  const same = state.toasts.find(toast => toast.text === text && toast.kind === kind);
  if (same) {
    clearTimeout(same.timer);
    same.timer = setTimeout(() => hide(same), duration);
    return () => hide(same);
  }
  const toast: Toast = {id: ++lastId, text, kind, timer: setTimeout(() => hide(toast), duration)};
  change({toasts: [...state.toasts, toast].slice(-3)});
  if (Platform.OS !== 'web') {
    // else an iPhone that speaks of the next page would leave it out
    AccessibilityInfo.announceForAccessibilityWithOptions(text, {queue: true, priority: 'high'});
  }
  return () => hide(toast);
};

export const showMessage = (text: string) => showToast({text});

/** Takes a message back that no longer holds. */
export const hideMessage = (text: string) =>
  state.toasts.filter(toast => toast.text === text).forEach(hide);

/** Darker than the theme's red and green, so that white text can be read on them. */
const background = {danger: Colors.errorText, success: '#257A00', plain: Colors.text};

/** At the foot of the screen, or `atTop` over a sheet whose buttons stand there. */
export const ToastHost = ({inPopup = false, atTop}: {inPopup?: boolean; atTop?: boolean}) => {
  const id = useId();
  const {toasts, hosts} = useSyncExternalStore(subscribe, () => state);
  const {Common, Colors, FontSize} = useCurrentTheme();
  const {top, bottom} = useSafeAreaInsets();
  useEffect(() => {
    change({hosts: inPopup ? [...state.hosts, id] : [id, ...state.hosts]});
    return () => change({hosts: state.hosts.filter(host => host !== id)});
  }, [id, inPopup]);
  if (!toasts.length || hosts.at(-1) !== id) {
    return null;
  }
  return (
    <View pointerEvents="box-none" style={[styles.place, atTop ? {top} : {bottom}]}>
      {toasts.map(toast => (
        <FadeIn key={toast.id} style={styles.width}>
          <Pressable
            role="alert"
            accessibilityHint="Hides this message"
            onPress={() => hide(toast)}
            style={[
              Common.errorToast,
              styles.toast,
              {
                [atTop ? 'marginBottom' : 'marginTop']: 0,
                backgroundColor: background[toast.kind ?? 'plain'],
              },
            ]}
          >
            <Text
              style={[Common.toastTextStyle, {color: Colors.white, fontSize: FontSize.xRegular}]}
            >
              {toast.text}
            </Text>
          </Pressable>
        </FadeIn>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  place: {position: 'absolute', left: 0, right: 0, zIndex: 10, alignItems: 'center'},
  width: {width: '100%', maxWidth: 560},
  toast: {
    paddingVertical: 14,
    paddingHorizontal: 18,
    boxShadow: `0px 4px 14px ${shadowColours.strong}`,
  },
});
