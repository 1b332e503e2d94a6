import {useState} from 'react';
import {ImageBackground, StyleSheet, Text, View} from 'react-native';

import background from '@/Assets/Images/bg-effect.png';
import noComments from '@/Assets/Images/discussionNoDataFound.png';
import {AttachmentSourcePicker} from '@/components/files/AttachmentSourcePicker';
import {useFileViewer} from '@/components/files/useFileViewer';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {ListBody} from '@/components/states/ListBody';
import {useLoad} from '@/components/states/useLoad';
import {usePolling} from '@/components/states/usePolling';
import {useReturn} from '@/components/states/useReturn';
import {useToday} from '@/components/text/useToday';
import {sameId} from '@/lib/sameId';
import type {ScreenProps} from '@/navigation/params';
import {useAppDispatch, useAppSelector} from '@/Store/hooks';
import {useStudent} from '@/Store/people';
import {studentDiscussionList} from '@/Store/slices/studentDiscussionList';
import {shade} from '@/styling/schoolColour';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {CommentBar} from './CommentBar';
import {CommentRow} from './CommentRow';
import {fetchStudentDiscussionComment} from './discussionService';
import {pickActions} from './pickActions';
import {threadRows, type ThreadRow} from './thread';
import {useSendComment} from './useSendComment';
import {useThreadEnd} from './useThreadEnd';

/** Opens at the newest comment and follows new ones, unless one reads further up. */
const atTheEnd = {startRenderingFromBottom: true, autoscrollToBottomThreshold: 0.2};

/** What was said on the selected topic, and the place to answer. */
export default function StudentDiscussionView({navigation}: ScreenProps<'DiscussionView'>) {
  const dispatch = useAppDispatch();
  const selected = useAppSelector(state => state.studentDiscussionList.selectedDiscussionId);
  // A notification can open other discussions on top: the comment begun here stays in this one.
  const [id] = useState(selected);
  const {studentprofileid} = useStudent();
  const today = useToday();
  const {data, ...load} = useLoad(() => fetchStudentDiscussionComment(id));
  const refresh = () => load.reload({isQuiet: true});
  usePolling(refresh, load.busy ? null : 10_000);
  useReturn(() => void refresh());

  const rows = threadRows(data?.data?.comment_array ?? [], today);
  const isOwn = (row: ThreadRow | undefined) =>
    typeof row === 'object' &&
    Boolean(row.studentprofileid) &&
    sameId(row.studentprofileid, studentprofileid);
  const end = useThreadEnd(rows.length, isOwn(rows.at(-1)));

  const {send, ...bar} = useSendComment({
    discussionid: id,
    thread: data,
    onSent: () => void refresh(),
  });
  const sendText = () => {
    if (bar.text.trim()) {
      send();
    } else {
      bar.setText('');
      ShowAlert('Catch upload');
    }
  };

  const [isPicking, setIsPicking] = useState(false);
  const sources = pickActions(
    () => setIsPicking(false),
    () => {
      dispatch(studentDiscussionList.actions.setSelectedDiscussionId(id));
      navigation.navigate('DiscussionPreviewScreen');
    },
  );
  const {openFile, opening, viewer} = useFileViewer();

  return (
    <View style={globalStyles.page}>
      <ActionHeader heading={data?.data?.discussion_object?.topic_title} navigation={navigation} />
      <ImageBackground source={background} onLayout={end.onLayout} style={styles.thread}>
        <ListBody
          {...load}
          inPlace
          rows={rows}
          listRef={end.list}
          onScroll={end.onScroll}
          // Comments only come at the end, so a place belongs to a comment.
          keyExtractor={(_, place) => String(place)}
          getItemType={row => typeof row}
          maintainVisibleContentPosition={atTheEnd}
          renderRow={row =>
            typeof row === 'string' ? (
              <Text accessibilityRole="header" style={styles.day}>
                {row}
              </Text>
            ) : (
              <CommentRow comment={row} isOwn={isOwn(row)} opening={opening} openFile={openFile} />
            )
          }
          empty={{
            imgSource: noComments,
            heading: 'No comments yet',
            subheading: 'Write the first one below.',
          }}
        />
      </ImageBackground>
      <CommentBar {...bar} send={sendText} onAttach={() => setIsPicking(true)} />
      <AttachmentSourcePicker
        {...sources}
        isModalVisible={isPicking}
        toggleModal={() => setIsPicking(false)}
      />
      {viewer}
    </View>
  );
}

const styles = StyleSheet.create({
  thread: {flex: 1},
  day: {
    ...texts.small,
    alignSelf: 'center',
    marginVertical: 10,
    paddingVertical: 5,
    paddingHorizontal: 14,
    overflow: 'hidden',
    borderRadius: 14,
    color: Colors.text,
    backgroundColor: shade('#E3F1FA'),
  },
});
