import {Image, ScrollView, StyleSheet, Text, View} from 'react-native';

import headerIcon from '@/Assets/Images/CommonIcon/mark_entry_header_logo.png';
import {BorderButton} from '@/components/forms/TitleButtons';
import {HeaderWithOutIcon} from '@/components/headers/HeaderWithOutIcon';
import {ListCard} from '@/components/lists/ListCard';
import {SampleNote} from '@/components/states/SampleNote';
import {LabelValue} from '@/components/text/LabelValue';
import {SetSubjectImage} from '@/components/text/subjects';
import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {Colors, FontFamily} from '@/styling/variables';

const activities = ['Practical', 'Theory', 'Mental Maths'];
const sample = {total: '20', done: '40', pending: '5'};

/** The activities of a subject. No request delivers them yet, so these are samples. */
export default function SubjectScreen({navigation, route}: ScreenProps<'SubjectScreen'>) {
  const {subject = '', class: className, unit} = route.params?.item ?? {};
  return (
    <View style={globalStyles.page}>
      <HeaderWithOutIcon source={headerIcon} text3={subject} onPress={navigation.goBack} />
      <SampleNote />
      <ScrollView contentContainerStyle={styles.list}>
        <ListCard>
          <LabelValue label="Class :" value={className} />
          <LabelValue label="Unit :" value={unit} />
        </ListCard>
        {activities.map(activity => (
          <ListCard
            key={activity}
            isRow
            footer={
              <View style={styles.button}>
                <BorderButton
                  title="Fill Marks"
                  titleColor={Colors.primaryText}
                  borderColor={Colors.primary}
                  fontFamily={FontFamily.pfBold}
                  fillMarks={() =>
                    navigation.navigate('FillMarks', {subject, activity, class: className, unit})
                  }
                />
              </View>
            }
          >
            <Image source={SetSubjectImage(subject)} resizeMode="contain" style={styles.icon} />
            <View style={styles.texts}>
              <Text style={texts.name}>{activity}</Text>
              <Text style={texts.detail}>Total Marks : {sample.total}</Text>
              <Text style={texts.detail}>
                Done : <Text style={styles.done}>{sample.done}</Text>
              </Text>
              <Text style={texts.detail}>
                Pending : <Text style={styles.pending}>{sample.pending}</Text>
              </Text>
            </View>
          </ListCard>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  list: {paddingBottom: 20},
  icon: {width: 48, height: 48},
  texts: {flex: 1, gap: 2},
  done: {...texts.value, color: '#0fb12f'},
  pending: {...texts.value, color: '#ee0b1a'},
  button: {flex: 1, height: 44},
});
