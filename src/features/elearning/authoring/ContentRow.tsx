import {Image, StyleSheet, Text, View} from 'react-native';

import arrow from '@/Assets/Images/arrow-right-icon.png';
import pencilIcon from '@/Assets/Images/pencil_gray.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {ListCard} from '@/components/lists/ListCard';
import {texts} from '@/styling/texts';

import type {RowLook} from './contentLists';

type Props = RowLook & {onPress: () => void; onEdit?: () => void};

/** A class, a subject or a chapter whose content a teacher keeps. */
export const ContentRow = ({name, detail, picture, edge, onPress, onEdit}: Props) => (
  <ListCard
    isRow
    edge={edge}
    onPress={onPress}
    corner={
      onEdit && (
        <PictureButton
          name={`Edit ${name}`}
          source={pencilIcon}
          size={20}
          onPress={onEdit}
          style={styles.pencil}
        />
      )
    }
  >
    {picture ? <Image source={picture} resizeMode="contain" style={styles.picture} /> : null}
    <View style={styles.texts}>
      <Text style={texts.name}>{name}</Text>
      {detail ? <Text style={texts.detail}>{detail}</Text> : null}
    </View>
    <Image
      source={arrow}
      resizeMode="contain"
      style={[styles.arrow, onEdit && styles.besidePencil]}
    />
  </ListCard>
);

const styles = StyleSheet.create({
  picture: {width: 44, height: 44},
  texts: {flex: 1, gap: 2},
  arrow: {width: 16, height: 16},
  pencil: {position: 'absolute', right: 46, bottom: 15},
  besidePencil: {alignSelf: 'flex-end', marginLeft: 36, marginBottom: 3},
});
