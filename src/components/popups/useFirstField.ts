import {useEffect, useRef} from 'react';
import {Platform, type TextInput} from 'react-native';

const isAndroid = Platform.OS === 'android';

/**
 * Gives a pop-up's text field the keyboard as soon as it opens. Android opens none for a pop-up that is
 * itself still opening.
 */
export const useFirstField = () => {
  const ref = useRef<TextInput>(null);
  useEffect(() => {
    const timer = isAndroid ? setTimeout(() => ref.current?.focus(), 300) : undefined;
    return () => clearTimeout(timer);
  }, []);
  return {ref, autoFocus: !isAndroid};
};
