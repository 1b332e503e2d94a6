import {slice} from '../slice';

type StartupState = {
  loading: boolean;
  error: string | null;
  /** how often the stored lists were dropped */
  drops: number;
};

export const startup = slice<StartupState, Record<string, never>>(
  'startup',
  {loading: false, error: null, drops: 0},
  {},
);
