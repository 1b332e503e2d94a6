import {useEffect, useEffectEvent, useId, useSyncExternalStore} from 'react';
import {Platform} from 'react-native';

type Popup = {id: string; close: () => void};

/** The pop-ups on the screen, the uppermost last, and those that have to go. */
let open: Popup[] = [];
let leaving: Popup[] = [];
/** how often all of them were closed */
let clearings = 0;
const listeners = new Set<() => void>();

const send = (...popups: Popup[]) => {
  leaving = popups;
  listeners.forEach(listener => listener());
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Every pop-up tells that it is open, and hears whether it has to go. */
export const useMayStand = (isOpen: boolean, onClose?: () => void) => {
  const id = useId();
  const close = useEffectEvent(() => onClose?.());
  useEffect(() => {
    if (isOpen) {
      open = [...open, {id, close: () => close()}];
      return () => {
        open = open.filter(each => each.id !== id);
      };
    }
  }, [id, isOpen]);
  return useSyncExternalStore(subscribe, () => !leaving.some(each => each.id === id));
};

export const hasPopup = () => open.length > 0;

/**
 * The buttons of an alert, which nothing else can close. Once another screen has come to the front by
 * itself, they only close it, unless something waits for them.
 */
export const boundButtons = <Button extends {onPress?: () => void; isAwaited?: boolean}>(
  buttons?: Button[],
) => {
  const before = clearings;
  return buttons?.map(button => ({
    ...button,
    onPress: () => (button.isAwaited || clearings === before ? button.onPress?.() : undefined),
  }));
};

const pause = (ms: number) => new Promise<void>(resolve => setTimeout(resolve, ms));

const closeAll = async () => {
  const next = () => open.findLast(each => !leaving.includes(each));
  // One may open meanwhile.
  for (let popup = next(); popup; popup = next()) {
    send(...leaving, popup);
    await pause(100);
  }
};

let closing: Promise<void> | undefined;

/**
 * Runs a step that takes away a screen with an open pop-up, or all screens. iOS can keep an unseen
 * layer, which takes every touch, of pop-ups that leave together with their screen, so there they
 * close before it, one by one.
 */
export const afterPopups = (step: () => void): void | Promise<void> => {
  if (Platform.OS !== 'ios' || !(closing || hasPopup())) {
    return step();
  }
  closing ??= closeAll().finally(() => {
    closing = undefined;
    // Those whose screen stayed after all come back.
    setTimeout(send, 500);
  });
  return closing.then(step);
};

/** Closes them without a choice, and runs a step that brings another screen to the front by itself. */
export const closePopups = (step: () => void) =>
  afterPopups(() => {
    clearings++;
    // On iPhones one that lies in another is no longer open by now.
    new Set([...leaving, ...[...open].reverse()]).forEach(({close}) => close());
    step();
  });
