import {useState} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';

import picture from '@/Assets/Images/homeworkNoDataFound.png';
import {AttachmentTile} from '@/components/files/AttachmentTile';
import {ImageAttachmentViewer} from '@/components/files/ImageAttachmentViewer';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {Separator} from '@/components/headers/Separator';
import {StatusChip} from '@/components/lists/StatusChip';
import {NoticeAuthor} from '@/components/notices/NoticeAuthor';
import {NoticeHeading} from '@/components/notices/NoticeHeading';
import {returnTo} from '@/navigation/container';
import {globalStyles} from '@/styling/shared';
import {chipColours} from '@/styling/statusColours';
import {texts} from '@/styling/texts';

import {HomeworkStatusRow} from './HomeworkStatusRow';

const moment = {date: '16th Nov, 2020', time: '10:30 AM'};

const Files = ({onPress}: {onPress: () => void}) => (
  <View style={styles.files}>
    {['image1.jpg', 'document1.pdf'].map(name => (
      <View key={name} style={styles.file}>
        <AttachmentTile fileName={name} bannerSource={picture} onPress={onPress} />
      </View>
    ))}
  </View>
);

/** A sample of a homework that was handed in; it asks the school for nothing. */
export default function HomeworkSubmitted() {
  const [isViewing, setIsViewing] = useState(false);
  const toggleViewer = () => setIsViewing(!isViewing);
  return (
    <View style={globalStyles.page}>
      <ActionHeader
        heading="General knowledge"
        navigation={{goBack: () => returnTo('HomeworkMainScreen')}}
      />
      <ScrollView contentContainerStyle={styles.page}>
        <StatusChip text="Submitted" colours={chipColours.good} />
        <Text accessibilityRole="header" style={[texts.title, styles.title]}>
          General knowledge chapter 1
        </Text>
        <HomeworkStatusRow status="Assigned on:" {...moment} />
        <HomeworkStatusRow isSubmitted status="Submitted on:" {...moment} />
        <NoticeHeading>Description:</NoticeHeading>
        <Text style={texts.body}>
          Read the first chapter and answer its questions in your own words. Add a picture of a
          place that the chapter tells of.
        </Text>
        <NoticeHeading>Attachments</NoticeHeading>
        <Files onPress={toggleViewer} />
        <NoticeAuthor name="Meera Nair" />
        <Separator />
        <NoticeHeading>Answer:</NoticeHeading>
        <Text style={texts.body}>
          The chapter tells how rivers shape the land, and why most old towns stand beside one.
        </Text>
        <Text style={[texts.body, styles.paragraph]}>
          Our own town grew beside a river as well. The picture shows its oldest bridge.
        </Text>
        <NoticeHeading>Uploaded your file:</NoticeHeading>
        <Files onPress={toggleViewer} />
      </ScrollView>
      <ImageAttachmentViewer
        isModalVisible={isViewing}
        toggleModal={toggleViewer}
        fileName="Image1.jpg"
        attachmentDocs={picture}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {padding: 18, paddingBottom: 30},
  title: {marginVertical: 10},
  files: {flexDirection: 'row', gap: 12},
  file: {flex: 1},
  paragraph: {marginTop: 12},
});
