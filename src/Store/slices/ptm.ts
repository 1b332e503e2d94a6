import type {PtmRecord} from '@/contract/progress';

import {set, slice} from '../slice';

type PtmState = {
  ptmData: PtmRecord[];
  ptmDate: string;
};

const initial: PtmState = {
  ptmData: [],
  ptmDate: '',
};

export const ptm = slice('ptmData', initial, {
  setPtmDataintoDB: set('ptmData'),
  setPtmDateintoDB: set('ptmDate'),
});
