import {useEffect, useState, type ReactNode} from 'react';
import {Animated, Easing, Platform, StyleSheet} from 'react-native';

import {PopupLayer} from '@/components/popups/PopupLayer';
import {screenHeight} from '@/styling/responsive';

/** A sheet on its way out still takes every touch, so it leaves quickly. */
const duration = {open: 600, close: 200};

type Props = {isOpen: boolean; onClose: () => void; label: string; children: ReactNode};

/** A sheet that comes up from the bottom edge and goes back there. */
export const SlideUp = ({isOpen, onClose, label, children}: Props) => {
  const [place] = useState(() => new Animated.Value(0));
  const [hasLeft, setHasLeft] = useState(true);
  useEffect(() => {
    const slide = Animated.timing(place, {
      toValue: isOpen ? 1 : 0,
      duration: isOpen ? duration.open : duration.close,
      easing: isOpen ? Easing.out(Easing.exp) : Easing.in(Easing.quad),
      useNativeDriver: Platform.OS !== 'web',
    });
    slide.start(({finished}) => finished && setHasLeft(!isOpen));
    return () => slide.stop();
  }, [isOpen, place]);
  const translateY = place.interpolate({inputRange: [0, 1], outputRange: [screenHeight, 0]});
  return (
    <PopupLayer
      visible={isOpen || !hasLeft}
      label={label}
      atBottom
      backdrop={isOpen ? undefined : 'transparent'}
      onClose={onClose}
      onBackdropPress={onClose}
    >
      <Animated.View style={[styles.sheet, {transform: [{translateY}]}]}>{children}</Animated.View>
    </PopupLayer>
  );
};

const styles = StyleSheet.create({
  sheet: {width: '100%', flexShrink: 1},
});
