import type {AcademicSession} from '@/contract/common';
import {yes} from '@/contract/kinds';

/** The running year. A stored one may have its mark from an older version. */
export const activeSession = <Session extends AcademicSession>(sessions: readonly Session[]) =>
  sessions.findLast(({active}) => yes(active));
