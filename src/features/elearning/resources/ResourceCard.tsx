/*
 * Draws one resource as a card, for the lists of a level and for the search. It keeps no state and
 * opens nothing itself: the list passes `onPress` and says through `isOpening` when this resource
 * is on its way. The kind decides the picture, and a film with a YouTube picture gets that laid
 * over it. With `onEdit` the card has a footer, and the date moves there from under the
 * description.
 */
import {
  ActivityIndicator,
  Image,
  StyleSheet,
  Text,
  View,
  type ImageSourcePropType,
} from 'react-native';

import audioPicture from '@/Assets/Images/tab-icons/audio-thumbnail.png';
import documentPicture from '@/Assets/Images/tab-icons/doc-thumbnail.png';
import linkPicture from '@/Assets/Images/tab-icons/link-thumbnail.png';
import videoPicture from '@/Assets/Images/tab-icons/video-thumbnail.png';
import pencilIcon from '@/Assets/Images/pencil_gray.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {ListCard} from '@/components/lists/ListCard';
import {highlightWord} from '@/components/text/highlightWord';
import type {NamedResource} from '@/contract/elearning';
import {veilColours} from '@/styling/colours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {dateLine, filmPicture, staffDateLine} from './resources';

/**
 * Keyed by `ResourceKind`, so the resource's `type` picks its picture directly.
 */
const pictures = {
  document: documentPicture,
  video: videoPicture,
  audio: audioPicture,
  link: linkPicture,
};

type Props = {
  resource: NamedResource;
  /** the words to mark */
  input?: string;
  /**
   * While true, a veil with a spinner covers the picture and the card is marked busy.
   */
  isOpening: boolean;
  onPress: () => void;
  /** in place of that of its kind */
  picture?: ImageSourcePropType;
  /** dated as the staff's replies are */
  isStaff?: boolean;
  /** what the pencil under the card does; without it there is none */
  onEdit?: () => void;
};

/** A film, a sound, a document or a link; a tap opens it. */
export const ResourceCard = ({
  resource,
  input,
  isOpening,
  onPress,
  picture,
  isStaff,
  onEdit,
}: Props) => {
  const {type, name, description, created_on, url} = resource;
  // Other kinds are not asked, even if their `url` leads to YouTube. The address found also serves
  // as the image's key, so a card that is given another film mounts a new image instead of keeping
  // the old picture.
  const film = type === 'video' ? filmPicture(url) : undefined;
  // The two sides write `created_on` differently: the staff's "2026-03-25" becomes "25 03, 2026",
  // the others' "25-03-2026 10:15" becomes "03/25/2026,  10:15".
  const date = (isStaff ? staffDateLine : dateLine)(created_on);
  // An empty date becomes null, not an empty string: React Native allows no bare text outside a
  // `Text`.
  const dateText = date ? <Text style={styles.date}>{date}</Text> : null;
  return (
    <ListCard
      isRow
      busy={isOpening}
      onPress={onPress}
      footer={
        onEdit && (
          <>
            <PictureButton name={`Edit ${name}`} source={pencilIcon} size={20} onPress={onEdit} />
            {dateText}
          </>
        )
      }
    >
      <View>
        <Image source={picture ?? pictures[type]} resizeMode="contain" style={styles.picture} />
        {/* Until it is there, and when there is none, the kind's own picture shows. */}
        {film && (
          <Image
            key={film}
            source={{uri: film}}
            resizeMode="cover"
            style={[styles.picture, styles.over]}
          />
        )}
        {isOpening && (
          <View style={styles.opening}>
            <ActivityIndicator color={Colors.white} />
          </View>
        )}
      </View>
      <View style={styles.texts}>
        <Text style={texts.name}>{highlightWord(name, input)}</Text>
        {description ? <Text style={texts.detail}>{description}</Text> : null}
        {!onEdit && dateText}
      </View>
    </ListCard>
  );
};

/**
 * `over` takes the film's picture out of the layout, so it lies exactly on the kind's picture of
 * the same size.
 */
const styles = StyleSheet.create({
  picture: {width: 56, height: 56, borderRadius: 10},
  over: {position: 'absolute'},
  opening: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: veilColours.picture,
  },
  texts: {flex: 1, gap: 2},
  date: {...texts.small, textAlign: 'right'},
});
