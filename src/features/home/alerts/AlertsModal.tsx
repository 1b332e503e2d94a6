/*
 * Lays a full-screen list of alert cards over the dashboard. The cards fade in one after another
 * through `FadeInList`. The X, the popup layer and the button on a card all use the same
 * `onClose`, so the parent alone decides whether the list is open.
 */
import {BlurView} from 'expo-blur';
import {Pressable, StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {PopupLayer} from '@/components/popups/PopupLayer';
import type {DashboardAlert} from '@/contract/home';
import type {AppNavigation} from '@/navigation/params';
import {useLessTransparency} from '@/platform/transparency';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {AlertCard} from './AlertCard';
import {alertFacts} from './alertFacts';
import {FadeInList} from './FadeInList';

type Props = {
  onClose: () => void;
  alerts: readonly DashboardAlert[];
  navigation: AppNavigation;
};

/**
 * Items start 500 / 5 = 100 ms apart. The tenth starts after 900 ms and is done at 1400; those
 * after it show at once.
 */
const fading = {startDelay: 0, duration: 500, together: 5, count: 10};

/** Everything that needs attention now, over the blurred dashboard. */
export const AlertsModal = ({onClose, alerts, navigation}: Props) => {
  // The page covers the whole screen and so keeps clear of the system bars itself: the top inset
  // pads the page, the bottom one the end of the list, where the last card can scroll free.
  const {top, bottom} = useSafeAreaInsets();
  const isPlain = useLessTransparency();
  // With less transparency wanted, a plain view on solid black replaces the blur; `intensity` and
  // `tint` then have no effect.
  const Ground = isPlain ? View : BlurView;
  return (
    <PopupLayer
      visible
      label="Alerts"
      isFullScreen
      backdrop={isPlain ? Colors.black : 'rgba(15, 38, 65, 0.45)'}
      onClose={onClose}
    >
      <Ground intensity={30} tint="dark" style={[styles.page, {paddingTop: top}]}>
        <View style={styles.bar}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Close"
            hitSlop={8}
            onPress={onClose}
            style={({pressed}) => [styles.close, pressed && styles.pressed]}
          >
            <Text style={texts.name}>X</Text>
          </Pressable>
        </View>
        <FadeInList
          items={alerts}
          fading={fading}
          keyExtractor={(_, index) => String(index)}
          contentContainerStyle={{paddingHorizontal: 20, paddingBottom: 20 + bottom}}
          renderItem={alert => (
            <AlertCard
              data={alert}
              image={alertFacts(alert).icon}
              hideAlertList={onClose}
              navigation={navigation}
            />
          )}
        />
      </Ground>
    </PopupLayer>
  );
};

/**
 * With the `hitSlop` of 8 on each side, the close button of 40 by 36 takes taps on 56 by 52.
 */
const styles = StyleSheet.create({
  page: {flex: 1},
  bar: {alignItems: 'flex-end', padding: 20},
  close: {
    width: 40,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  pressed: {opacity: 0.6},
});
