import {data, raise, slice} from '../slice';

type TransportState = {
  transportData: unknown[];
  loading: boolean;
};

const initial: TransportState = {
  transportData: [],
  loading: false,
};

export const transport = slice('transport', initial, {
  setTransport: data('transportData', 'loading'),
  setTransportLoading: raise('loading'),
});
