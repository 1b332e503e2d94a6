import {useEffect, useState} from 'react';
import {AccessibilityInfo} from 'react-native';

/**
 * Screen readers speak the text when it appears or changes, after what they are saying. Gives the props
 * of the view that shows it: phones speak by themselves, browsers by `aria-live`. What is gone before
 * `delay` ms have passed stays unsaid.
 */
export const useAnnounced = (
  text: string | false | null | undefined,
  delay = 0,
): {'aria-live'?: 'polite'} => {
  useEffect(() => {
    if (text) {
      const timer = setTimeout(
        () => AccessibilityInfo.announceForAccessibilityWithOptions(text, {queue: true}),
        delay,
      );
      return () => clearTimeout(timer);
    }
  }, [text, delay]);
  return {};
};

/** Whether a screen reader is on: what hides by itself stays then. */
export const useScreenReader = () => {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => {
    AccessibilityInfo.isScreenReaderEnabled().then(setIsOn, () => undefined);
    const listener = AccessibilityInfo.addEventListener('screenReaderChanged', setIsOn);
    return () => listener.remove();
  }, []);
  return isOn;
};
