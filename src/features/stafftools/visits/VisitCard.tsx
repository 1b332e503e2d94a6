/*
 * Draws one visit of the list as a card that can be pressed. The header holds the lead's name
 * beside the icon of its type, and a pill with the expense; five labelled facts follow. Colours,
 * icon, moments and amount all come from `visitFacts`, so the card itself decides only layout and
 * what stands in for missing values.
 */
import {StyleSheet, Text, View} from 'react-native';

import {IconText} from '@/components/text/IconText';
import {LabelValue} from '@/components/text/LabelValue';
import {ListCard} from '@/components/lists/ListCard';
import type {LeadTravelRecord} from '@/contract/staffwork';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';

import {amountOf, coloursOf, iconOf, momentOf} from './visitFacts';

/** One visit; its colours tell whether it runs, and of which kind it is. */
export const VisitCard = ({visit, onPress}: {visit: LeadTravelRecord; onPress: () => void}) => {
  const isLarge = useLargeLetters();
  // `strong` tints the icon and fills the pill, while `band` lies behind both.
  const {band, strong} = coloursOf(visit);
  // The labels are also the keys of the rows, so no two may be alike. A running visit shows "NA"
  // as its end.
  const facts = [
    ['Purpose :', visit.purpose],
    ['Mob. No.:', visit.contact_mobile_no],
    ['Address :', visit.destination],
    ['Start Date & Time: ', momentOf(visit.starttime)],
    ['End Date & Time: ', momentOf(visit.end_time)],
  ] as const;
  return (
    <ListCard
      onPress={onPress}
      headerColour={band}
      header={
        <>
          <IconText
            icon={iconOf(visit.travel_type_id)}
            size={22}
            tintColor={strong}
            textStyle={texts.name}
            numberOfLines={isLarge ? 3 : 1}
            style={styles.lead}
          >
            {visit.lead_name || 'NA'}
          </IconText>
          <View style={[styles.pill, {backgroundColor: strong}]}>
            <Text style={texts.value}> ₹ {amountOf(visit)}</Text>
          </View>
        </>
      }
    >
      {facts.map(([label, value]) => (
        <LabelValue key={label} inColumns="38%" label={label} value={value} missing="NA" />
      ))}
    </ListCard>
  );
};

/**
 * The name takes the width that the pill leaves over.
 */
const styles = StyleSheet.create({
  lead: {flex: 1},
  pill: {paddingVertical: 3, paddingHorizontal: 10, borderRadius: 14},
});
