import {Image, Pressable, StyleSheet, Text, View} from 'react-native';

import attachmentIcon from '@/Assets/Images/attachment-theme-icon.png';
import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import shareIcon from '@/Assets/Images/share-theme-icon.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import type {CardColours} from '@/components/text/colours';
import {highlightWord} from '@/components/text/highlightWord';
import {htmlText} from '@/components/text/htmlText';
import type {NewsRecord} from '@/contract/messages';
import {Colors, FontFamily, FontSize} from '@/styling/variables';

import {newsAuthor, newsDate} from './newsFacts';

type Props = {
  news: NewsRecord;
  colours: CardColours;
  /** the words to mark */
  search: string;
  onPress: () => void;
  onShare: () => void;
};

/** A piece of news in the list. */
export const NewsCard = ({news, colours, search, onPress, onShare}: Props) => (
  <View style={styles.card}>
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({pressed}) => pressed && styles.pressed}
    >
      <View
        style={[
          styles.strip,
          {backgroundColor: colours.backgroundColor, borderLeftColor: colours.textColor},
        ]}
      >
        <Text numberOfLines={2} style={styles.title}>
          {highlightWord(news.newssubject ?? '', search)}
        </Text>
      </View>
      <View style={styles.content}>
        <Text numberOfLines={2} style={styles.text}>
          {htmlText(news.newssdescription)}
        </Text>
        {news.filename ? (
          <View style={styles.row}>
            <Image source={attachmentIcon} style={styles.icon} />
            <Text style={styles.count}>1 Attachment</Text>
          </View>
        ) : null}
        <View style={[styles.row, styles.foot]}>
          <ProfileImageView
            image_url={news.employeeimage}
            imageWidth={28}
            imageHeight={28}
            borderRadius={14}
          />
          <Text numberOfLines={1} style={styles.author}>
            {newsAuthor(news, 'N/A')}
          </Text>
          <Image source={calendarIcon} style={styles.icon} />
          <Text style={styles.date}>{highlightWord(newsDate(news), search)}</Text>
        </View>
      </View>
    </Pressable>
    <PictureButton
      name={`Share ${news.newssubject ?? ''}`}
      source={shareIcon}
      size={20}
      onPress={onShare}
      style={styles.share}
    />
  </View>
);

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    marginTop: 14,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: '#0F26411A',
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  pressed: {opacity: 0.6},
  strip: {paddingVertical: 11, paddingHorizontal: 12, borderLeftWidth: 4},
  title: {
    fontFamily: FontFamily.pfBold,
    fontSize: FontSize.xRegular,
    lineHeight: 21,
    color: Colors.text,
  },
  content: {paddingVertical: 12, paddingHorizontal: 14, gap: 8},
  text: {
    fontFamily: FontFamily.sfRegular,
    fontSize: FontSize.regular,
    lineHeight: 20,
    color: Colors.text,
    opacity: 0.75,
  },
  row: {flexDirection: 'row', alignItems: 'center', gap: 6},
  // The share button lies over its end.
  foot: {minHeight: 28, paddingRight: 42},
  icon: {width: 16, height: 16},
  count: {fontFamily: FontFamily.sfMedium, fontSize: FontSize.regular, color: Colors.primaryText},
  author: {
    flex: 1,
    fontFamily: FontFamily.sfMedium,
    fontSize: FontSize.regular,
    color: Colors.text,
  },
  date: {fontFamily: FontFamily.sfRegular, fontSize: FontSize.regular, color: Colors.greyB3},
  share: {position: 'absolute', right: 14, bottom: 16},
});
