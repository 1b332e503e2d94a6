import {ActivityIndicator, Image, Pressable, StyleSheet, Text, View} from 'react-native';

import {formatDay} from '@/components/text/dates';
import type {NotificationItem} from '@/contract/home';
import {routeForListed} from '@/navigation/notificationRoutes';
import {Colors, FontFamily, FontSize} from '@/styling/variables';

import {featureTable} from '../featureTable';

/** The picture of the feature that a notification leads to. */
const pictureOf = (type?: string) => {
  const route = routeForListed(type, false);
  const feature = Object.values(featureTable).find(one => one.route === route);
  return feature
    ? (feature.searchPicture ?? feature.picture)
    : featureTable.attendance?.cardPicture;
};

type Props = {notice: NotificationItem; isOpening: boolean; onPress: () => void};

export const NotificationCard = ({notice, isOpening, onPress}: Props) => (
  <Pressable
    accessibilityRole="button"
    aria-busy={isOpening}
    onPress={onPress}
    style={({pressed}) => [styles.card, pressed && styles.pressed]}
  >
    <Image source={pictureOf(notice.applicationname)} style={styles.picture} />
    <View style={styles.texts}>
      <Text style={styles.message}>{notice.message}</Text>
      <View style={styles.foot}>
        <Text numberOfLines={1} style={[styles.fact, styles.type]}>
          {notice.applicationname}
        </Text>
        {isOpening ? (
          <ActivityIndicator size="small" color={Colors.primary} />
        ) : (
          <Text style={styles.fact}>{formatDay(notice.datetime, 'DD MMM')}</Text>
        )}
      </View>
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    marginHorizontal: 16,
    marginBottom: 10,
    padding: 12,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  pressed: {opacity: 0.6},
  picture: {width: 60, height: 60},
  texts: {flex: 1, gap: 8},
  message: {
    fontFamily: FontFamily.pfBold,
    fontSize: FontSize.regular,
    lineHeight: 19,
    color: Colors.text,
  },
  foot: {flexDirection: 'row', alignItems: 'center', gap: 10, height: 20},
  fact: {
    fontFamily: FontFamily.sfRegular,
    fontSize: FontSize.small,
    color: Colors.text,
    opacity: 0.65,
  },
  type: {flex: 1},
});
