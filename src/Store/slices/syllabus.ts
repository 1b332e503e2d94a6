import type {SyllabusRecord} from '@/contract/coursework';

import {data, set, slice} from '../slice';

type SyllabusState = {
  syllabusData: SyllabusRecord[];
  loading: boolean;
};

const initial: SyllabusState = {
  syllabusData: [],
  loading: true,
};

export const syllabus = slice('syllabus', initial, {
  setSyllabus: data('syllabusData', 'loading'),
  setSyllabusLoading: set('loading'),
});
