import {useState} from 'react';
import {Image, ImageBackground, Pressable, ScrollView, StyleSheet, Text, View} from 'react-native';

import arrowDown from '@/Assets/Images/CommonIcon/down_icon.png';
import arrowUp from '@/Assets/Images/CommonIcon/up_icon.png';
import background from '@/Assets/Images/StudentDetail/studentProfileBackground.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {UserPhoto} from '@/components/lists/UserPhoto';
import {CloseButton} from '@/components/popups/CloseButton';
import {PopupLayer} from '@/components/popups/PopupLayer';
import type {ScreenProps} from '@/navigation/params';
import {useStudent} from '@/Store/people';
import {hpx, wpx} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors} from '@/styling/variables';

import {StudentFacts} from '../header/StudentLine';
import {ProfileField} from './ProfileField';
import {detailSections, type DetailSection} from './studentDetails';

const FoldingSection = ({
  title,
  icon,
  details,
  startsOpen,
}: DetailSection & {startsOpen: boolean}) => {
  const [isOpen, setIsOpen] = useState(startsOpen);
  const isLarge = useLargeLetters();
  return (
    <View style={styles.section}>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={({pressed}) => [styles.heading, pressed && styles.pressed]}
      >
        <Image source={icon} style={styles.icon} />
        <Text style={styles.title}>{title}</Text>
        <Image source={isOpen ? arrowUp : arrowDown} style={styles.arrow} />
      </Pressable>
      {isOpen && (
        <View style={styles.details}>
          {details.map(({isWide, ...detail}, index) => (
            <View key={index} style={isWide || isLarge ? styles.wide : styles.half}>
              <ProfileField {...detail} />
            </View>
          ))}
        </View>
      )}
    </View>
  );
};

/** The student's particulars, to read. */
export default function EditUserProfile({navigation}: ScreenProps<'EditUserProfile'>) {
  const student = useStudent();
  const [isPhotoOpen, setIsPhotoOpen] = useState(false);
  const closePhoto = () => setIsPhotoOpen(false);
  return (
    <View style={styles.page}>
      <ActionHeader heading="Profile" navigation={navigation} />
      <ScrollView contentContainerStyle={styles.content}>
        <ImageBackground
          source={background}
          resizeMode="cover"
          imageStyle={styles.background}
          style={styles.banner}
        >
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Open photo"
            onPress={() => setIsPhotoOpen(true)}
            style={styles.photo}
          >
            <UserPhoto photo={student.studentimage} size={84} />
          </Pressable>
          <Text numberOfLines={1} style={styles.name}>
            {student.studentname}
          </Text>
          <StudentFacts student={student} />
        </ImageBackground>
        {detailSections(student).map((section, index) => (
          <FoldingSection key={section.title} {...section} startsOpen={index === 0} />
        ))}
      </ScrollView>
      <PopupLayer
        visible={isPhotoOpen}
        label="Photo"
        onClose={closePhoto}
        onBackdropPress={closePhoto}
      >
        <CloseButton onPress={closePhoto} style={styles.close} />
        <View style={styles.viewer}>
          <UserPhoto photo={student.studentimage} size={wpx(350)} radius={12} />
        </View>
      </PopupLayer>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.secondWhite},
  content: {paddingBottom: 30},
  // a browser would take the picture's own size
  background: {width: '100%', height: '100%'},
  banner: {
    backgroundColor: Colors.themeNavyBlue,
    minHeight: hpx(200),
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 20,
    paddingVertical: 16,
  },
  photo: {borderWidth: 2, borderColor: Colors.white, borderRadius: 44, backgroundColor: '#D7DDE5'},
  name: {...texts.heading, marginTop: 6, color: Colors.white},
  section: {marginTop: 10, marginHorizontal: 12, borderRadius: 12, backgroundColor: Colors.white},
  heading: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 60, padding: 12},
  pressed: {opacity: 0.6},
  icon: {width: 34, height: 34},
  title: {...texts.name, flex: 1},
  arrow: {width: 18, height: 18},
  details: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 18,
    paddingTop: 16,
    paddingBottom: 16,
    paddingHorizontal: 6,
    borderTopWidth: 1,
    borderTopColor: Colors.line,
  },
  half: {width: '50%', paddingHorizontal: 6},
  wide: {width: '100%', paddingHorizontal: 6},
  close: {alignSelf: 'flex-end', marginRight: 24, marginBottom: 12},
  viewer: {alignSelf: 'center', padding: 8, borderRadius: 18, backgroundColor: Colors.white},
});
