import {useState} from 'react';
import {Image, Pressable, ScrollView, StyleSheet, Text, useWindowDimensions} from 'react-native';

import clipIcon from '@/Assets/Images/attachment-theme-icon.png';
import noMeals from '@/Assets/Images/mealMenuNoDataFound.png';
import {downloadFiles} from '@/components/files/downloadFiles';
import {ListCard} from '@/components/lists/ListCard';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {NoDataTexts} from '@/components/states/NoDataFound';
import type {MealFrequencyRecord, MealMenuRecord} from '@/contract/campus';
import {wentWrong} from '@/lib/failureText';
import {askForStorage} from '@/platform/permissions';
import {showMessage, showToast} from '@/platform/toast';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {dishesOf, dishPicture, mealPictures} from './mealFacts';

const rationale = {
  title: 'Storage Permission Required',
  message: 'App needs access to your storage to download Photos',
  buttonPositive: 'OK',
};

const save = async (address: string) => {
  if (!(await askForStorage(rationale))) {
    ShowAlert('Storage Permission Not Granted');
    return;
  }
  const hideNotice = showMessage('Downloading...');
  try {
    await downloadFiles(address, 'File');
  } catch {
    showToast({kind: 'danger', text: wentWrong});
  }
  hideNotice();
};

const DishCard = ({dish, meal}: {dish: MealMenuRecord; meal?: string}) => {
  const {menuname, file_name, menu_image} = dish;
  const picture = dishPicture(meal);
  return (
    <ListCard
      isRow
      footer={
        menu_image ? (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={`Download ${file_name ?? 'the menu'}`}
            onPress={() => void save(menu_image)}
            style={({pressed}) => [styles.file, pressed && styles.pressed]}
          >
            <Text style={texts.label}>Download</Text>
            <Image source={clipIcon} style={styles.clip} />
            <Text numberOfLines={1} ellipsizeMode="middle" style={styles.fileName}>
              {file_name}
            </Text>
          </Pressable>
        ) : undefined
      }
    >
      <Text style={styles.dish}>{menuname}</Text>
      {picture && <Image source={picture} style={styles.picture} />}
    </ListCard>
  );
};

type Props = {meals: readonly MealFrequencyRecord[]; menu: readonly MealMenuRecord[]};

/** The meals of a day in a row, and the dishes of one of them. */
export const DayMenu = ({meals, menu}: Props) => {
  const [chosen, setChosen] = useState(0);
  const {fontScale} = useWindowDimensions();
  const meal = meals[chosen] ?? meals[0];
  const dishes = dishesOf(meal, menu);
  return (
    <>
      <ScrollView
        horizontal
        role="radiogroup"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.meals}
      >
        {meals.map((each, place) => (
          <Pressable
            key={place}
            role="radio"
            aria-checked={each === meal}
            onPress={() => setChosen(place)}
            style={({pressed}) => [
              styles.meal,
              {width: 96 * Math.max(1, fontScale)},
              each === meal && styles.chosen,
              pressed && styles.pressed,
            ]}
          >
            <Image source={mealPictures[place % mealPictures.length]} style={styles.mealPicture} />
            <Text numberOfLines={2} style={styles.mealName}>
              {each.name}
            </Text>
          </Pressable>
        ))}
      </ScrollView>
      {dishes.length ? (
        <>
          <Text accessibilityRole="header" style={styles.heading}>
            {meal?.name}
          </Text>
          {dishes.map((dish, place) => (
            <DishCard key={place} dish={dish} meal={meal?.name} />
          ))}
        </>
      ) : (
        <NoDataTexts message="No Meal Found!" icon={noMeals} />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  meals: {gap: 10, paddingVertical: 12, paddingHorizontal: 16},
  meal: {
    alignItems: 'center',
    gap: 8,
    padding: 10,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.line,
  },
  chosen: {borderColor: Colors.primary, backgroundColor: Colors.tint},
  pressed: {opacity: 0.6},
  mealPicture: {width: 64, height: 64},
  mealName: {...texts.fact, textAlign: 'center'},
  heading: {...texts.heading, marginTop: 4, marginHorizontal: 16},
  dish: {...texts.body, flex: 1},
  picture: {width: 56, height: 56},
  file: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44},
  clip: {width: 18, height: 18},
  fileName: {...texts.link, flex: 1},
});
