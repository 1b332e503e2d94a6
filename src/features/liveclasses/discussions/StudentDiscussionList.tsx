import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import noTopics from '@/Assets/Images/discussionNoDataFound.png';
import {useFileViewer} from '@/components/files/useFileViewer';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {ListBody} from '@/components/states/ListBody';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {useLoad} from '@/components/states/useLoad';
import {useToday} from '@/components/text/useToday';
import type {DiscussionRecord} from '@/contract/liveclasses';
import {readStoredFiles} from '@/lib/readStoredFiles';
import type {ScreenProps} from '@/navigation/params';
import {useAppDispatch} from '@/Store/hooks';
import {studentDiscussionList} from '@/Store/slices/studentDiscussionList';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';

import {fetchStudentDiscussionList} from './discussionService';
import {topicDate, topicMatches} from './thread';
import {TopicCard} from './TopicCard';

const {setStudentDiscussionList, setSelectedDiscussionId} = studentDiscussionList.actions;

/** The topics that the student can discuss: to search, to open. */
export default function StudentDiscussionList({navigation}: ScreenProps<'DIscussionList'>) {
  const dispatch = useAppDispatch();
  const today = useToday();
  const {data, ...load} = useLoad(fetchStudentDiscussionList, [], reply =>
    dispatch(setStudentDiscussionList(reply?.data?.discussion_list ?? [])),
  );
  const topics = data?.data?.discussion_list_mobile ?? [];

  // A closed search lets every topic through; its words stay marked and wait in the field.
  const [search, setSearch] = useState('');
  const [filter, setFilter] = useState('');
  const find = (text: string) => {
    setSearch(text);
    setFilter(text);
  };

  const {openFile, viewer} = useFileViewer();
  const openAttachment = ({attachment_path}: DiscussionRecord) => {
    const [file] = readStoredFiles({servingUrl: attachment_path});
    if (file) {
      // An address without an ending is that of a picture.
      void openFile({...file, type: file.type || 'image'});
    }
  };
  const open = ({id}: DiscussionRecord) => {
    dispatch(setSelectedDiscussionId(id));
    navigation.navigate('DiscussionView');
  };

  return (
    <View style={globalStyles.page}>
      <ActionHeader
        heading={useFeatureTitle('discussion')}
        navigation={navigation}
        onSearch
        value={search}
        onChangeText={find}
        closeSearch={() => setFilter('')}
      />
      <ListBody
        {...load}
        rows={topics.filter(topic => topicMatches(topic, filter, today))}
        hasRows={topics.length > 0}
        sought={search}
        ListHeaderComponent={
          <Text accessibilityRole="header" style={styles.heading}>
            All Discussions
          </Text>
        }
        renderRow={topic => (
          <TopicCard
            topic={topic}
            date={topicDate(topic.created_on, today)}
            search={search}
            onPress={() => open(topic)}
            onOpenFile={() => openAttachment(topic)}
          />
        )}
        empty={{
          imgSource: noTopics,
          heading: 'Discussion Not Found!',
          subheading: 'What you are looking for has not been added yet , so please check back soon',
        }}
      />
      {viewer}
    </View>
  );
}

const styles = StyleSheet.create({heading: {...texts.heading, marginTop: 16, marginLeft: 16}});
