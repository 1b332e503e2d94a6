import {Image, StyleSheet, Text, View} from 'react-native';

import routeIcon from '@/Assets/Images/Transport/routeMap.png';
import clockIcon from '@/Assets/Images/Transport/watchIcon.png';
import {ListCard} from '@/components/lists/ListCard';
import {IconText} from '@/components/text/IconText';
import {LinkText} from '@/components/text/LinkText';
import type {TransportRecord} from '@/contract/campus';
import {texts} from '@/styling/texts';

import type {Leg} from './legs';

type Props = {leg: Leg; record: TransportRecord; onContacts: () => void};

/** One way of the school day: route, stop, time and bus. */
export const LegCard = ({leg, record, onContacts}: Props) => (
  <ListCard
    isRow
    header={
      <>
        <Text accessibilityRole="header" style={texts.name}>
          {leg.title}
        </Text>
        <IconText icon={clockIcon} size={20} textStyle={texts.value}>
          {record[leg.time] || 'NA'}
        </IconText>
      </>
    }
    footer={
      <>
        <Text style={texts.value}>{record[leg.vehicle]}</Text>
        <LinkText
          text="Contact Details"
          role="button"
          aria-label={`Contact Details, ${leg.title}`}
          onPress={onContacts}
          style={styles.contacts}
        />
      </>
    }
  >
    <Image source={routeIcon} style={styles.icon} />
    <View style={styles.texts}>
      <Text style={texts.fact}>{record[leg.route] || 'NA'}</Text>
      <Text style={texts.detail}>{record[leg.stop] || 'NA'}</Text>
    </View>
  </ListCard>
);

const styles = StyleSheet.create({
  icon: {width: 20, height: 20},
  texts: {flex: 1},
  contacts: {marginVertical: -6},
});
