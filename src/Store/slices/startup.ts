import {slice} from '../slice';

type StartupState = {loading: boolean; error: string | null};

export const startup = slice<StartupState, Record<string, never>>(
  'startup',
  {loading: false, error: null},
  {},
);
