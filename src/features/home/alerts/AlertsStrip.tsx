/*
 * Shows the first alert of the dashboard in a strip and counts the others. While the first answer
 * is awaited an empty block keeps the place, and without alerts the strip disappears. A tap on the
 * text opens the list of all alerts, while the arrow leads straight to where the first one points.
 */
import {useState} from 'react';
import {Image, Pressable, StyleSheet, Text, View} from 'react-native';

import arrow from '@/Assets/Images/DashboardIcon/SocialIcon/iconIonic1.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {ShadowCard} from '@/components/forms/ShadowCard';
import type {AppNavigation} from '@/navigation/params';
import {useAppSelector} from '@/Store/hooks';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {alertFacts, moreText} from './alertFacts';
import {AlertsModal} from './AlertsModal';
import {openAlert} from './openAlert';

/** The first thing that needs attention now, and how many more wait. */
export const AlertsStrip = ({navigation}: {navigation: AppNavigation}) => {
  // The fallback stands outside the selector: a new array made inside it would differ on each run
  // and cause needless renders.
  const alerts = useAppSelector(state => state.dashboard.alerts?.alert_array) ?? [];
  // Both conditions are needed: on a later reload the alerts already there stay in view instead of
  // giving way to the empty block.
  const isAwaited = useAppSelector(
    ({dashboard}) => dashboard.isAlertLoading && dashboard.alerts === null,
  );
  const [isOpen, setIsOpen] = useState(false);
  const [first] = alerts;
  // This comes before the check for a first alert, because while waiting there is none and the
  // strip would collapse. The hooks stay above both returns.
  if (isAwaited) {
    return (
      <View style={styles.band}>
        <View style={styles.awaited} />
      </View>
    );
  }
  // An open list goes away too when the last alert does, as it is drawn inside the strip.
  if (!first) {
    return null;
  }
  const {title, icon, subject, stripTime} = alertFacts(first);
  // Three alerts add `/ +2` to the title. The list is mounted only while it is open, so its cards
  // fade in anew each time.
  return (
    <View style={styles.band}>
      <ShadowCard cardWithShadowBoxStyle={styles.card}>
        <Pressable
          accessibilityRole="button"
          accessibilityHint="Shows all alerts"
          onPress={() => setIsOpen(true)}
          style={({pressed}) => [styles.alert, pressed && styles.pressed]}
        >
          <Image source={icon} style={styles.icon} />
          <View style={styles.texts}>
            <Text numberOfLines={1} style={texts.name}>
              {title}
              <Text style={styles.more}>{moreText(alerts.length)}</Text>
            </Text>
            <Text numberOfLines={1} style={texts.value}>
              {subject}
            </Text>
            {stripTime !== '' && (
              <Text numberOfLines={1} style={texts.small}>
                {stripTime}
              </Text>
            )}
          </View>
        </Pressable>
        <PictureButton
          name={`Open ${title}`}
          source={arrow}
          size={30}
          onPress={() => openAlert(first, navigation)}
        />
      </ShadowCard>
      {isOpen && (
        <AlertsModal onClose={() => setIsOpen(false)} alerts={alerts} navigation={navigation} />
      )}
    </View>
  );
};

/**
 * Shared by the empty block and the card, so that nothing jumps when the alerts arrive. For the
 * card it is a minimum, which larger letters may exceed; the icon of 50 with its padding of 10
 * above and below needs 70.
 */
const height = 82;

const styles = StyleSheet.create({
  // leaves room for the strip of shadow that hangs under the card
  band: {paddingTop: 10, paddingBottom: 20, paddingHorizontal: 12},
  // keeps the place, so that the features below do not move under the user's finger
  awaited: {height, borderRadius: 16, backgroundColor: Colors.secondWhite},
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: height,
    paddingRight: 14,
    borderRadius: 16,
  },
  alert: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 10},
  pressed: {opacity: 0.5},
  icon: {width: 50, height: 50},
  texts: {flex: 1, gap: 1},
  more: {...texts.value, color: Colors.quietText},
});
