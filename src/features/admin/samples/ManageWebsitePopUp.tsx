import {useState} from 'react';
import {Image, Pressable, ScrollView, StyleSheet, Text, View} from 'react-native';

import cross from '@/Assets/Images/close_circle.png';
import {SampleNote} from '@/components/states/SampleNote';
import type {ScreenProps} from '@/navigation/params';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

const options = [
  {title: 'Image Upload', heading: 'Upload Your Image'},
  {title: 'Achievements', heading: 'Upload Your Achievements'},
  {title: 'News', heading: 'Create Your News'},
  {title: 'Circulars', heading: 'Create Your Circulars'},
];

/** What the pop-up of the school's website is to show. */
export default function ManageWebsitePopUp({navigation}: ScreenProps<'ManageWebsitePopUp'>) {
  const [chosen, setChosen] = useState<string>();
  return (
    <View style={styles.page}>
      <SampleNote>The website’s pop-up can’t be changed from the app yet.</SampleNote>
      <ScrollView contentContainerStyle={styles.middle}>
        <View style={styles.card}>
          <Image source={cross} style={styles.cross} />
          <Text accessibilityRole="header" style={styles.title}>
            Select an Option
          </Text>
          {options.map(option => {
            const isChosen = option.title === chosen;
            return (
              <Pressable
                key={option.title}
                accessibilityRole="button"
                aria-selected={isChosen}
                onPress={() => {
                  setChosen(option.title);
                  navigation.navigate('CreateManageWebsite', option);
                }}
                style={[styles.option, isChosen && styles.chosen]}
              >
                <Text style={[texts.name, isChosen && styles.light]}>{option.title}</Text>
              </Pressable>
            );
          })}
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#DCE6F0'},
  middle: {flexGrow: 1, justifyContent: 'center', paddingVertical: 24, paddingHorizontal: 18},
  card: {gap: 12, padding: 20, borderRadius: 16, backgroundColor: Colors.white},
  cross: {alignSelf: 'flex-end', width: 32, height: 32},
  title: {...texts.title, textAlign: 'center'},
  option: {alignItems: 'center', padding: 14, borderRadius: 10, backgroundColor: Colors.tint},
  chosen: {backgroundColor: Colors.primaryText},
  light: {color: Colors.white},
});
