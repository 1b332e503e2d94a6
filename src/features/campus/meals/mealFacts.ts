import type {ImageSourcePropType} from 'react-native';

import breakfast from '@/Assets/Images/MealMenuImages/breakfast.png';
import dinner from '@/Assets/Images/MealMenuImages/dinner.png';
import lunch from '@/Assets/Images/MealMenuImages/lunch.png';
import meal1 from '@/Assets/Images/MealMenuImages/mealImg1.png';
import meal2 from '@/Assets/Images/MealMenuImages/mealImg2.png';
import meal3 from '@/Assets/Images/MealMenuImages/mealImg3.png';
import meal4 from '@/Assets/Images/MealMenuImages/mealImg4.png';
import snacks from '@/Assets/Images/MealMenuImages/snacks.png';
import type {MealFrequencyRecord, MealMenuRecord} from '@/contract/campus';
import {sameId} from '@/lib/sameId';

/** The meals of a day take these in turn. */
export const mealPictures = [meal1, meal2, meal3, meal4];

const dishPictures: Record<string, ImageSourcePropType> = {
  breakfast,
  lunch,
  brunch: lunch,
  dinner,
  snacks,
};

/** The picture of a meal's dishes; the school's own meals have none. */
export const dishPicture = (name = ''): ImageSourcePropType | undefined => {
  const key = name.toLowerCase();
  return Object.hasOwn(dishPictures, key) ? dishPictures[key] : undefined;
};

/** The dishes of a meal; a row that neither names one nor has a file is none. */
export const dishesOf = (meal: MealFrequencyRecord | undefined, menu: readonly MealMenuRecord[]) =>
  menu.filter(
    ({frequency_id, menuname, menu_image}) =>
      sameId(frequency_id, meal?.id) && (menuname || menu_image),
  );
