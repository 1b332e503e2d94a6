/*
 * Draws the list that the class and subject screens share, with a name, a number and an arrow on
 * each card. Those screens load the data and turn it into rows; the header picture, title, empty
 * message and card look are settled here. Apart from `load`, which is spread, and `onBack`, the
 * props go on to CollapsibleList under their own names.
 */
import type {ReactElement} from 'react';
import {Image, StyleSheet, Text, type ImageSourcePropType} from 'react-native';

import noHomework from '@/Assets/Images/homeworkNoDataFound.png';
import arrowIcon from '@/Assets/Images/arrow-right-icon.png';
import headerPicture from '@/Assets/Images/homeworkHeader.png';
import {CollapsibleList} from '@/components/headers/CollapsibleList';
import {ListCard} from '@/components/lists/ListCard';
import type {BodyStateProps} from '@/components/states/BodyState';
import {groundColours} from '@/styling/colours';
import {mostGrowth} from '@/styling/responsive';
import {texts} from '@/styling/texts';

export type CountRow = {
  /**
   * Serves as the list key, so it must be unique among the rows.
   */
  id: string;
  name: string;
  /**
   * Shown as 0 when missing; a text is shown as it stands.
   */
  count?: number | string;
  colour: string;
  /**
   * Takes the place of the coloured edge: a row without a picture carries `colour` on its edge.
   * The arrow is tinted in both cases.
   */
  picture?: ImageSourcePropType;
  open: () => void;
};

type Props = {
  load: BodyStateProps;
  rows: readonly CountRow[];
  /** whether there are rows at all, when a search chose these */
  hasRows?: boolean;
  sought?: string;
  head: ReactElement;
  onBack: () => void;
};

/** Classes or subjects with a number each; a tap leads further down. */
export const CountList = ({load, onBack, ...list}: Props) => (
  <CollapsibleList
    {...load}
    {...list}
    source={headerPicture}
    text3="Homework"
    onPress={onBack}
    keyExtractor={({id}) => id}
    renderRow={({name, count, colour, picture, open}) => (
      <ListCard isRow edge={picture ? undefined : colour} onPress={open}>
        {picture && <Image source={picture} style={styles.picture} />}
        <Text maxFontSizeMultiplier={mostGrowth} style={[texts.name, styles.name]}>
          {name}
        </Text>
        <Text style={styles.count}>{count ?? 0}</Text>
        <Image source={arrowIcon} resizeMode="contain" tintColor={colour} style={styles.arrow} />
      </ListCard>
    )}
    empty={{message: 'No Data Found', icon: noHomework}}
  />
);

/**
 * The radius of `count` is half its least width, so short numbers sit in a round badge and long
 * ones widen it.
 */
const styles = StyleSheet.create({
  picture: {width: 48, height: 48},
  name: {flex: 1},
  count: {
    ...texts.value,
    minWidth: 34,
    paddingVertical: 7,
    paddingHorizontal: 8,
    borderRadius: 17,
    overflow: 'hidden',
    textAlign: 'center',
    backgroundColor: groundColours.grey,
  },
  arrow: {width: 16, height: 16},
});
