import {StyleSheet, Text, View} from 'react-native';

import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {DateTimeRow} from '@/components/text/DateTimeRow';
import {formatDay, formatMoment} from '@/lib/dates';
import {texts} from '@/styling/texts';
import {Colors, FontFamily} from '@/styling/variables';

type Props = {name?: string; image?: string; date?: string; isOutbox?: boolean};

/** Who a mail is from or to, and when it was written; the time only where the date carries one. */
export const MailSenderHeader = ({name, image, date = '', isOutbox}: Props) => (
  <View style={styles.row}>
    <ProfileImageView image_url={image} imageWidth={40} imageHeight={40} borderRadius={20} />
    <View style={styles.texts}>
      <Text numberOfLines={3} style={styles.label}>
        {isOutbox ? 'To' : 'From'}: <Text style={styles.name}>{name || '-'}</Text>
      </Text>
      <DateTimeRow
        date={formatDay(date, undefined, 'N/A')}
        time={date.includes(':') ? formatMoment(date) : undefined}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  texts: {flex: 1},
  label: {...texts.body, color: Colors.quietText},
  name: {fontFamily: FontFamily.pfBold, color: Colors.text},
});
