import type {PlannerSubject} from '@/contract/lessons';

import {SubjectTile} from '../subjects/SubjectTabTile';

type Props = {data: PlannerSubject; isTabActive: boolean; onPress: () => void};

/** A subject in the strip above its plan. */
export const PlannerSubjectTile = ({data, ...tile}: Props) => (
  <SubjectTile {...tile} name={data.name} count={`${data.chaptercount || 0} Chapters`} />
);
