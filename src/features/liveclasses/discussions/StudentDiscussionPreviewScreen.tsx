import {Image} from 'expo-image';
import {useState} from 'react';
import {Keyboard, Pressable, StyleSheet, Text, View} from 'react-native';

import {placeholderPicture} from '@/components/files/fileTypes';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {ProgressBar} from '@/components/lists/ProgressBar';
import {useLoad} from '@/components/states/useLoad';
import {returnTo} from '@/navigation/container';
import type {ScreenProps} from '@/navigation/params';
import {useAppSelector} from '@/Store/hooks';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';

import {CommentBar} from './CommentBar';
import {fetchStudentDiscussionComment} from './discussionService';
import {handedOver} from './uploadFiles';
import {useSendComment} from './useSendComment';

/** The file that was picked for a discussion, before it is sent with a few words. */
export default function StudentDiscussionPreviewScreen({
  navigation,
}: ScreenProps<'DiscussionPreviewScreen'>) {
  const {data: files = []} = useLoad(handedOver);
  const {name = 'NA', type = '', uri} = files.at(-1) ?? {};
  const selected = useAppSelector(state => state.studentDiscussionList.selectedDiscussionId);
  const [id] = useState(selected);
  const {data: thread} = useLoad(() => fetchStudentDiscussionComment(id));
  const {progress, ...bar} = useSendComment({
    discussionid: id,
    thread,
    files,
    onSent: () => returnTo('DiscussionView'),
  });
  return (
    <View style={globalStyles.page}>
      <ActionHeader heading="Discussion Forum" navigation={navigation} />
      <Pressable accessible={false} onPress={Keyboard.dismiss} style={styles.area}>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        <Image
          source={type.includes('image') ? uri : placeholderPicture(type)}
          contentFit="contain"
          accessibilityLabel={name}
          style={styles.preview}
        />
        {bar.busy && <ProgressBar value={progress} label="Sending" />}
      </Pressable>
      <CommentBar {...bar} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, paddingHorizontal: 20},
  name: {...texts.heading, textAlign: 'center'},
  preview: {width: '100%', height: '60%'},
});
