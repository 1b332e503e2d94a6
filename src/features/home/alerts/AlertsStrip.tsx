import {useState} from 'react';
import {Image, Pressable, StyleSheet, Text, View} from 'react-native';

import arrow from '@/Assets/Images/DashboardIcon/SocialIcon/iconIonic1.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {ShadowCard} from '@/components/forms/ShadowCard';
import type {AppNavigation} from '@/navigation/params';
import {useAppSelector} from '@/Store/hooks';
import {Colors, FontFamily, FontSize} from '@/styling/variables';

import {alertFacts, moreText} from './alertFacts';
import {AlertsModal} from './AlertsModal';
import {openAlert} from './openAlert';

/** The first thing that needs attention now, and how many more wait. */
export const AlertsStrip = ({navigation}: {navigation: AppNavigation}) => {
  const alerts = useAppSelector(state => state.dashboard.alerts?.alert_array) ?? [];
  const [isOpen, setIsOpen] = useState(false);
  const [first] = alerts;
  if (!first) {
    return null;
  }
  const {title, icon, subject, stripTime} = alertFacts(first);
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
            <Text numberOfLines={1} style={styles.title}>
              {title}
              {moreText(alerts.length)}
            </Text>
            <Text numberOfLines={1} style={styles.subject}>
              {subject}
            </Text>
            {stripTime !== '' && (
              <Text numberOfLines={1} style={styles.time}>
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
      <AlertsModal
        isOpen={isOpen}
        onClose={() => setIsOpen(false)}
        alerts={alerts}
        navigation={navigation}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  band: {
    paddingTop: 6,
    paddingBottom: 18,
    paddingHorizontal: 20,
    borderBottomWidth: 4,
    borderBottomColor: Colors.secondWhite,
  },
  card: {flexDirection: 'row', alignItems: 'center', paddingRight: 14},
  alert: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 10},
  pressed: {opacity: 0.5},
  icon: {width: 50, height: 50},
  texts: {flex: 1, gap: 1},
  title: {fontFamily: FontFamily.pfBold, fontSize: FontSize.xRegular, color: Colors.text},
  subject: {fontFamily: FontFamily.pfSemiBold, fontSize: FontSize.regular, color: Colors.text},
  time: {fontFamily: FontFamily.sfRegular, fontSize: FontSize.small, color: '#51637A'},
});
