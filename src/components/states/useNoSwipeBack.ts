import {NavigationContext} from '@react-navigation/native';
import {useContext, useEffect} from 'react';

/** While it holds, a swipe from the edge does not lead back: it could lose what was entered. */
export const useNoSwipeBack = (isHeld = true) => {
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    navigation?.setOptions({gestureEnabled: !isHeld});
  }, [navigation, isHeld]);
};
