import {Image, Pressable, StyleSheet, Text, View} from 'react-native';

import attachmentIcon from '@/Assets/Images/attachment-theme-icon.png';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {highlightWord} from '@/components/text/highlightWord';
import type {ServerAttachment} from '@/contract/common';
import type {CircularRecord} from '@/contract/messages';
import type {AppNavigation} from '@/navigation/params';
import {Colors, FontFamily, FontSize} from '@/styling/variables';

import {circularDetail} from './circularDetail';

type CircularCardProps = {
  data: CircularRecord;
  navigation: AppNavigation;
  /** the words to mark */
  input?: string;
  /** the list's sheet of attachments; without these two the attachments are only counted */
  toggleModal?: () => void;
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
  const detail = circularDetail(data);
  const files = data.attachment?.image_array ?? [];
  const showFiles = () => {
    toggleModal?.();
    setFiles?.(files);
  };
  return (
    <View style={styles.card}>
      <Pressable
        accessibilityRole="button"
        onPress={() => navigation.navigate('CircularDetail', {circularDetail: detail})}
        style={({pressed}) => [styles.content, pressed && styles.pressed]}
      >
        <View style={styles.top}>
          <Text numberOfLines={2} style={styles.title}>
            {highlightWord(data.name ?? '', input)}
          </Text>
          <Text style={styles.date}>{detail.date}</Text>
        </View>
        {data.discription_wh ? (
          <Text numberOfLines={2} style={styles.text}>
            {highlightWord(data.discription_wh, input)}
          </Text>
        ) : null}
        <View style={[styles.author, files.length > 0 && styles.besideFiles]}>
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
      </Pressable>
      {files.length > 0 && (
        <Pressable
          accessibilityRole="button"
          disabled={!toggleModal}
          onPress={showFiles}
          style={({pressed}) => [styles.files, pressed && styles.pressed]}
        >
          <Image source={attachmentIcon} style={styles.clip} />
          <Text style={styles.count}>
            {files.length} {files.length === 1 ? 'Attachment' : 'Attachments'}
          </Text>
        </Pressable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    marginTop: 14,
    borderWidth: 1,
    borderColor: '#0F26411A',
    borderRadius: 10,
    backgroundColor: Colors.white,
    boxShadow: '0px 2px 8px rgba(15, 38, 65, 0.06)',
  },
  content: {padding: 14, gap: 8},
  pressed: {opacity: 0.6},
  top: {flexDirection: 'row', alignItems: 'flex-start', gap: 12},
  title: {
    flex: 1,
    fontFamily: FontFamily.pfBold,
    fontSize: FontSize.xRegular,
    lineHeight: 21,
    color: Colors.text,
  },
  date: {
    fontFamily: FontFamily.sfRegular,
    fontSize: FontSize.small,
    lineHeight: 21,
    color: Colors.text,
    opacity: 0.65,
  },
  text: {
    fontFamily: FontFamily.sfRegular,
    fontSize: FontSize.regular,
    lineHeight: 20,
    color: Colors.text,
    opacity: 0.75,
  },
  author: {flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 28},
  besideFiles: {paddingRight: 130},
  name: {
    flexShrink: 1,
    fontFamily: FontFamily.sfMedium,
    fontSize: FontSize.regular,
    color: Colors.text,
  },
  files: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    height: 56,
    paddingHorizontal: 14,
  },
  clip: {width: 16, height: 16},
  count: {fontFamily: FontFamily.sfMedium, fontSize: FontSize.regular, color: Colors.primaryText},
});
