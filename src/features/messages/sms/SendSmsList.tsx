import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import arrowIcon from '@/Assets/Images/arrow-down-dark-icon.png';
import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import plusIcon from '@/Assets/Images/plus-white-icon.png';
import smsPicture from '@/Assets/Images/smsHeader.png';
import {FloatingButton, roomForButton} from '@/components/forms/FloatingButton';
import {CollapsibleHeaderLayout} from '@/components/headers/CollapsibleHeaderLayout';
import {SearchLine} from '@/components/headers/SearchLine';
import {ListCard} from '@/components/lists/ListCard';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {SampleNote} from '@/components/states/SampleNote';
import {IconText} from '@/components/text/IconText';
import {returnTo} from '@/navigation/container';
import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

/** Who wrote each of the samples, and for which department. */
const samples = [
  ['Meera Nair', 'Languages'],
  ['Sanjay Kulkarni', 'Mathematics'],
  ['Priya Chauhan', 'Sciences'],
  ['Anil Bisht', 'Humanities'],
  ['Shalini Tiwari', 'Languages'],
  ['Rahul Saxena', 'Sciences'],
  ['Vandana Mishra', 'Languages'],
  ['Farah Siddiqui', 'Arts'],
  ['Thomas Mathew', 'Music'],
  ['Vikram Negi', 'Sports'],
] as const;

const looks = [
  {ground: '#FDEBF3', ink: '#C2397A'},
  {ground: '#FFF6DC', ink: '#9A6A00'},
  {ground: Colors.primaryPale, ink: Colors.primaryText},
  {ground: '#E6F7EA', ink: '#1F7A3A'},
];

/** The SMS that staff have sent: samples, since the school's server lists none yet. */
export default function SendSmsList({navigation}: ScreenProps<'SendSmsList'>) {
  const [isSearching, setIsSearching] = useState(false);
  return (
    <View style={globalStyles.page}>
      <CollapsibleHeaderLayout
        source={smsPicture}
        text3="Send SMS"
        onPress={() => returnTo('Dashboard')}
      >
        <SampleNote>Sample data. SMS can’t be sent from the app yet.</SampleNote>
        <SearchLine
          isOpen={isSearching}
          setIsOpen={setIsSearching}
          onChangeText={() => undefined}
          placeholder="Search Here"
        >
          <View style={styles.month}>
            <IconText icon={arrowIcon} textStyle={texts.name}>
              May 2021
            </IconText>
          </View>
        </SearchLine>
        <View style={roomForButton}>
          {samples.map(([name, department], place) => {
            const {ground, ink} = looks[place % looks.length]!;
            return (
              <ListCard
                key={name}
                headerColour={ground}
                header={
                  <IconText icon={calendarIcon} tintColor={ink}>
                    16th Nov, 2020 | 10:30 AM
                  </IconText>
                }
                footer={
                  <>
                    <Text style={texts.detail}>Dept: {department}</Text>
                    <View style={styles.person}>
                      <ProfileImageView imageWidth={28} imageHeight={28} borderRadius={14} />
                      <Text style={texts.detail}>{name}</Text>
                    </View>
                  </>
                }
              >
                <Text numberOfLines={1} style={texts.body}>
                  Dear parents, the school remains closed tomorrow because of heavy rain.
                </Text>
                <Text style={texts.detail}>
                  Class & Section: II- A, III- A, V- A, X-II- A, III- A,
                </Text>
              </ListCard>
            );
          })}
        </View>
      </CollapsibleHeaderLayout>
      <FloatingButton
        name="Create SMS"
        source={plusIcon}
        onPress={() => navigation.navigate('SendSmsCreate')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  month: {
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 20,
    backgroundColor: `${Colors.text}0F`,
  },
  person: {flexDirection: 'row', alignItems: 'center', gap: 8},
});
