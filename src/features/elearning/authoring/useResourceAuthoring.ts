import type {Id} from '@/contract/common';
import type {LearningResource, ResourceKind, ResourceQuery} from '@/contract/elearning';
import type {AppNavigation} from '@/navigation/params';
import {useAppDispatch} from '@/Store/hooks';

import type {ResourceAuthoring} from '../resources/ResourceTabs';
import {enterLevel} from './enterLevel';
import {mayEdit} from './resourcePlace';

const forms = {
  video: {type: 'Video', typeid: 1},
  audio: {type: 'Audio', typeid: 2},
  document: {type: 'Document', typeid: 3},
  link: {type: 'WebLink', typeid: 4},
} as const satisfies Record<ResourceKind, object>;

/** Opens the form of a resource from the level on which it is added or changed. */
export const useResourceAuthoring = (
  navigation: AppNavigation,
  {chapterid, topicid, subtopicid: subtopic, type: level}: ResourceQuery,
): ResourceAuthoring => {
  const dispatch = useAppDispatch();
  const openForm = (
    kind: ResourceKind,
    params: {isEdit: boolean; id: Id; data?: LearningResource},
  ) => {
    // The form saves under this chapter, also when the page was not opened from the list.
    enterLevel('chapterid', chapterid).forEach(dispatch);
    navigation.navigate('AddVideoResourse', {...forms[kind], topicid, subtopic, ...params});
  };
  return {
    editOf: resource =>
      mayEdit(resource, level)
        ? () => openForm(resource.type, {isEdit: true, id: resource.id ?? '', data: resource})
        : undefined,
    onAdd: kind => openForm(kind, {isEdit: false, id: ''}),
  };
};
