import dayjs from 'dayjs';
import {Image, StyleSheet, Text, View} from 'react-native';

import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import blueIcon from '@/Assets/Images/Sms-History/BlueMessageIcon.png';
import greenIcon from '@/Assets/Images/Sms-History/GreenMessageIcon.png';
import orangeIcon from '@/Assets/Images/Sms-History/OrangeMessageIcon.png';
import purpleIcon from '@/Assets/Images/Sms-History/PurpleMessageIcon.png';
import {ListCard} from '@/components/lists/ListCard';
import {FoldingText} from '@/components/text/FoldingText';
import {IconText} from '@/components/text/IconText';
import type {SmsHistoryRecord} from '@/contract/messages';
import {formatDay, parseDay} from '@/lib/dates';
import {texts} from '@/styling/texts';

const icons = [blueIcon, orangeIcon, purpleIcon, greenIcon];

/** Today's messages carry their time, older ones their date. */
const sentAt = ({messagedate, time}: SmsHistoryRecord) =>
  time && parseDay(messagedate)?.isSame(dayjs(), 'day')
    ? time
    : formatDay(messagedate, 'DD MMM, YY', 'N/A');

/** A text message that the school has sent. */
export const SmsCard = ({sms, index}: {sms: SmsHistoryRecord; index: number}) => (
  <ListCard isRow style={styles.card}>
    <Image source={icons[index % icons.length]} style={styles.icon} />
    <View style={styles.texts}>
      <View style={styles.top}>
        <Text style={styles.number}>To: {sms.mobileno || 'N/A'}</Text>
        <IconText icon={calendarIcon} size={14}>
          {sentAt(sms)}
        </IconText>
      </View>
      <FoldingText text={sms.message ?? ''} more="...Read more" />
    </View>
  </ListCard>
);

const styles = StyleSheet.create({
  card: {alignItems: 'flex-start'},
  icon: {width: 60, height: 60},
  texts: {flex: 1, gap: 6},
  // Where both don't fit, the day stands below the number.
  top: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6},
  number: {...texts.value, flexGrow: 1},
});
