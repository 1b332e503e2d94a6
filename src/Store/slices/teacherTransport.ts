import {data, raise, slice} from '../slice';

type TeacherTransportState = {
  transportData: unknown[];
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
