import type {StaffTransportRecord} from '@/contract/campus';

import {data, raise, slice} from '../slice';

type TeacherTransportState = {
  /** an empty list while there is none */
  transportData: StaffTransportRecord | never[];
  loading: boolean;
};

const initial: TeacherTransportState = {
  transportData: [],
  loading: false,
};

export const teacherTransport = slice('teacherTransport', initial, {
  setTransport: data('transportData', 'loading'),
  setTransportLoading: raise('loading'),
});
