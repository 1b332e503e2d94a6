import {StyleSheet, Text, View} from 'react-native';

import noLessonPlan from '@/Assets/Images/CommonIcon/no_lesson_plan.png';
import headerPicture from '@/Assets/Images/elearningHeader.png';
import plusIcon from '@/Assets/Images/plus-white-icon.png';
import {FloatingButton, roomForButton} from '@/components/forms/FloatingButton';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {CollapsibleList} from '@/components/headers/CollapsibleList';
import {ListBody, type ListBodyProps} from '@/components/states/ListBody';
import {useLoad} from '@/components/states/useLoad';
import {useReloadOnReturn} from '@/components/states/useReturn';
import type {ScreenProps} from '@/navigation/params';
import {useAppDispatch} from '@/Store/hooks';
import {useEmployee} from '@/Store/people';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';

import {contentLists, type ContentPlace} from './contentLists';
import {ContentRow} from './ContentRow';
import {enterLevel} from './enterLevel';

type Name = keyof typeof contentLists;

/** The classes of a teacher, the subjects of a class or the chapters of a subject. */
export default function ContentList({navigation, route}: ScreenProps<Name>) {
  const at: ContentPlace = route.params ?? {};
  const {title, heading, none, request, level, look, open, edit} = contentLists[route.name];
  const {currentacademicyearid} = useEmployee();
  const dispatch = useAppDispatch();
  const {data, ...load} = useLoad(
    () => request(at, currentacademicyearid || undefined),
    [at.classid, at.subjectid],
  );
  useReloadOnReturn(load);

  const body: ListBodyProps<NonNullable<typeof data>[number]> = {
    ...load,
    busyTitle: 'Loading...',
    rows: data,
    head: (
      <Text accessibilityRole="header" style={styles.heading}>
        {heading(at)}
      </Text>
    ),
    renderRow: (record, place) => (
      <ContentRow
        {...look(record, place)}
        onPress={() => {
          enterLevel(level, record.id).forEach(dispatch);
          open(navigation, record, at);
        }}
        onEdit={edit && (() => edit(navigation, record, at))}
      />
    ),
    empty: {message: none, icon: noLessonPlan},
    ...(edit && {contentContainerStyle: roomForButton}),
  };
  return (
    <View style={globalStyles.page}>
      {route.name === 'TeacherCreateChapter' ? (
        <>
          <BlueHeader heading={title} navigation={navigation} />
          <ListBody {...body} />
        </>
      ) : (
        <CollapsibleList
          {...body}
          source={headerPicture}
          text3={title}
          onPress={navigation.goBack}
        />
      )}
      {edit && (
        <FloatingButton
          name="Add chapter"
          source={plusIcon}
          onPress={() => edit(navigation, undefined, at)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {...texts.heading, marginTop: 16, marginHorizontal: 16},
});
