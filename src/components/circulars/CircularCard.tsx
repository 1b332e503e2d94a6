/*
 * Shows one circular as a card: name and date, two lines of its description, its author and, if it
 * has files, their count in the corner. The card's tap opens the detail screen with the same
 * `detail` that supplies the date. The count has a tap of its own, which hands the files to the
 * list's sheet. Words from `input` are marked in name, description and author.
 */
import {Image, Pressable, StyleSheet, Text, useWindowDimensions, View} from 'react-native';

import attachmentIcon from '@/Assets/Images/attachment-theme-icon.png';
import {ListCard} from '@/components/lists/ListCard';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {highlightWord} from '@/components/text/highlightWord';
import type {ServerAttachment} from '@/contract/common';
import type {CircularRecord} from '@/contract/messages';
import {circularDetail} from '@/lib/circularDetail';
import {htmlText} from '@/lib/html/htmlText';
import type {AppNavigation} from '@/navigation/params';
import {mostGrowth} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors} from '@/styling/variables';

type CircularCardProps = {
  data: CircularRecord;
  navigation: AppNavigation;
  /** the words to mark */
  input?: string;
  /** the list's sheet of attachments; without these two the attachments are only counted */
  toggleModal?: () => void;
  /**
   * Receives this card's files at each tap on the count, so one sheet can serve a whole list.
   */
  setFiles?: (files: ServerAttachment[]) => void;
};

/** A circular in a list; a tap opens it. */
export const CircularCard = ({
  data,
  navigation,
  input,
  toggleModal,
  setFiles,
}: CircularCardProps) => {
  const {fontScale} = useWindowDimensions();
  // With large letters the name and date stand below each other instead of side by side, and the
  // name may take four lines instead of two.
  const isLarge = useLargeLetters();
  const detail = circularDetail(data);
  // A record without attachments gives an empty list, which leaves the corner empty and the
  // author's row at full width.
  const files = data.attachment?.image_array ?? [];
  const showFiles = () => {
    toggleModal?.();
    setFiles?.(files);
  };
  // Without `toggleModal` the button is disabled and merely shows the count.
  const attachments = files.length > 0 && (
    <Pressable
      accessibilityRole="button"
      disabled={!toggleModal}
      onPress={showFiles}
      style={({pressed}) => [styles.files, pressed && styles.pressed]}
    >
      <Image source={attachmentIcon} style={styles.clip} />
      <Text maxFontSizeMultiplier={mostGrowth} style={styles.count}>
        {files.length} {files.length === 1 ? 'Attachment' : 'Attachments'}
      </Text>
    </Pressable>
  );
  // The description is turned from HTML into plain text before its words are marked. The author's
  // row keeps room on its right for the attachments, 130 at a font scale of 1, growing with the
  // letters up to the same limit as the count.
  return (
    <ListCard
      onPress={() => navigation.navigate('CircularDetail', {circularDetail: detail})}
      corner={attachments}
    >
      <View style={!isLarge && styles.top}>
        <Text numberOfLines={isLarge ? 4 : 2} style={isLarge ? texts.name : styles.title}>
          {highlightWord(data.name ?? '', input)}
        </Text>
        <Text style={styles.date}>{detail.date}</Text>
      </View>
      {data.discription_wh ? (
        <Text numberOfLines={2} style={texts.detail}>
          {highlightWord(htmlText(data.discription_wh), input)}
        </Text>
      ) : null}
      <View style={[styles.author, files.length > 0 && {paddingRight: besideFiles(fontScale)}]}>
        <ProfileImageView
          image_url={data.createdby_image}
          imageWidth={28}
          imageHeight={28}
          borderRadius={14}
        />
        <Text numberOfLines={1} style={styles.name}>
          {highlightWord(data.createdby ?? '', input)}
        </Text>
      </View>
    </ListCard>
  );
};

/** The room that the attachments take: icon and margins, and their letters. */
const besideFiles = (fontScale: number) => 46 + 84 * Math.min(fontScale, mostGrowth);

const styles = StyleSheet.create({
  pressed: {opacity: 0.6},
  top: {flexDirection: 'row', alignItems: 'flex-start', gap: 12},
  date: {...texts.small, lineHeight: 21},
  title: {...texts.name, flex: 1},
  author: {flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 28, marginTop: 2},
  name: {...texts.fact, flexShrink: 1},
  files: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    height: 56,
    paddingHorizontal: 14,
  },
  clip: {width: 16, height: 16},
  count: {...texts.fact, color: Colors.primaryText},
});
