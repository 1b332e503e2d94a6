import {StyleSheet, Text, View} from 'react-native';

import attachmentIcon from '@/Assets/Images/attachment-theme-icon.png';
import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import shareIcon from '@/Assets/Images/share-theme-icon.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {ListCard} from '@/components/lists/ListCard';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {highlightWord} from '@/components/text/highlightWord';
import {IconText} from '@/components/text/IconText';
import type {NewsRecord} from '@/contract/messages';
import {htmlText} from '@/lib/html/htmlText';
import type {CardColours} from '@/styling/statusColours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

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
  <ListCard
    edge={colours.textColor}
    headerColour={colours.backgroundColor}
    header={
      <Text numberOfLines={2} style={texts.name}>
        {highlightWord(news.newssubject ?? '', search)}
      </Text>
    }
    onPress={onPress}
    corner={
      <PictureButton
        name={`Share ${news.newssubject ?? ''}`}
        source={shareIcon}
        size={20}
        onPress={onShare}
        style={styles.share}
      />
    }
  >
    <Text numberOfLines={2} style={texts.detail}>
      {htmlText(news.newssdescription)}
    </Text>
    {news.filename ? (
      <IconText icon={attachmentIcon} textStyle={styles.count}>
        1 Attachment
      </IconText>
    ) : null}
    <View style={styles.foot}>
      <ProfileImageView
        image_url={news.employeeimage}
        imageWidth={28}
        imageHeight={28}
        borderRadius={14}
      />
      <Text numberOfLines={1} style={styles.author}>
        {newsAuthor(news, 'N/A')}
      </Text>
      <IconText icon={calendarIcon} textStyle={texts.detail}>
        {highlightWord(newsDate(news), search)}
      </IconText>
    </View>
  </ListCard>
);

const styles = StyleSheet.create({
  // The share button lies over its end.
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 28,
    marginTop: 2,
    paddingRight: 42,
  },
  count: {...texts.fact, color: Colors.primaryText},
  author: {...texts.fact, flex: 1},
  share: {position: 'absolute', right: 14, bottom: 18},
});
