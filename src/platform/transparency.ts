import {useEffect, useState} from 'react';
import {AccessibilityInfo} from 'react-native';

/** Whether the user wants plain grounds in place of what shines through. Only iPhones ask it. */
export const useLessTransparency = () => {
  const [isWanted, setIsWanted] = useState(false);
  useEffect(() => {
    void AccessibilityInfo.isReduceTransparencyEnabled().then(setIsWanted);
    const listener = AccessibilityInfo.addEventListener('reduceTransparencyChanged', setIsWanted);
    return () => listener.remove();
  }, []);
  return isWanted;
};
