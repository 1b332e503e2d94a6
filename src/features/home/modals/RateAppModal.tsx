import {useState} from 'react';
import {Image, Pressable, StyleSheet, Text, View} from 'react-native';

import excellentSelected from '@/Assets/Images/excellent-selected.png';
import excellent from '@/Assets/Images/excellent.png';
import goodSelected from '@/Assets/Images/good-selected.png';
import good from '@/Assets/Images/good.png';
import okaySelected from '@/Assets/Images/okay-selected.png';
import okay from '@/Assets/Images/okay.png';
import poorSelected from '@/Assets/Images/poor-selected.png';
import poor from '@/Assets/Images/poor.png';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {TextAreaField} from '@/components/forms/TextAreaField';
import {ModalFrame} from '@/components/popups/ModalFrame';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {modalStyles, type ModalProps} from './modalStyles';

const ratings = [
  {name: 'Poor', picture: poor, selected: poorSelected},
  {name: 'Okay', picture: okay, selected: okaySelected},
  {name: 'Good', picture: good, selected: goodSelected},
  {name: 'Excellent', picture: excellent, selected: excellentSelected},
];

export const RateAppModal = ({isModalVisible, toggleModal, onPress}: ModalProps) => {
  const [chosen, setChosen] = useState<number>();
  return (
    <ModalFrame isModalVisible={isModalVisible} toggleModal={toggleModal} label="Rate Us">
      <View style={modalStyles.content}>
        <Text style={[modalStyles.title, styles.capitals]}>Your Opinion Matters to Us!</Text>
        <Text style={[modalStyles.text, styles.line]}>
          We work hard to make a better user experience for you, and would love to know
        </Text>
        <Text style={styles.question}>How Would You Rate Our App?</Text>
        <View accessibilityRole="radiogroup" style={styles.ratings}>
          {ratings.map(({name, picture, selected}, index) => (
            <Pressable
              key={name}
              accessibilityRole="radio"
              accessibilityLabel={name}
              aria-checked={index === chosen}
              onPress={() => setChosen(index)}
              style={styles.rating}
            >
              <Image source={index === chosen ? selected : picture} style={styles.face} />
              <Text style={[texts.value, index === chosen && styles.chosen]}>{name}</Text>
            </Pressable>
          ))}
        </View>
        <TextAreaField
          label="Feedback (optional)"
          placeholder="Share your feedback here..."
          numberOfLines={8}
        />
        <PrimaryButton buttonTitle="Rate US" buttonStyle={modalStyles.button} onPress={onPress} />
      </View>
    </ModalFrame>
  );
};

const styles = StyleSheet.create({
  capitals: {textTransform: 'uppercase'},
  line: {marginTop: 10},
  question: {...texts.name, marginTop: 22, textAlign: 'center'},
  ratings: {flexDirection: 'row', justifyContent: 'space-between', marginVertical: 18},
  rating: {width: '25%', alignItems: 'center', gap: 8},
  face: {width: 50, height: 50},
  chosen: {color: Colors.primary},
});
