import {ActivityIndicator, Image, StyleSheet, Text, View} from 'react-native';

import {ListCard} from '@/components/lists/ListCard';
import type {NotificationItem} from '@/contract/home';
import {formatDay} from '@/lib/dates';
import {routeForListed} from '@/navigation/notificationRoutes';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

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
  <ListCard isRow busy={isOpening} onPress={onPress}>
    <Image source={pictureOf(notice.applicationname)} style={styles.picture} />
    <View style={styles.texts}>
      <Text style={texts.value}>{notice.message}</Text>
      <View style={styles.foot}>
        <Text numberOfLines={1} style={[texts.small, styles.type]}>
          {notice.applicationname}
        </Text>
        {isOpening ? (
          <ActivityIndicator size="small" color={Colors.primary} />
        ) : (
          <Text style={texts.small}>{formatDay(notice.datetime, 'DD MMM')}</Text>
        )}
      </View>
    </View>
  </ListCard>
);

const styles = StyleSheet.create({
  picture: {width: 60, height: 60},
  texts: {flex: 1, gap: 8},
  foot: {flexDirection: 'row', alignItems: 'center', gap: 10, height: 20},
  type: {flex: 1},
});
