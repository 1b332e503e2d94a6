import type {AcademicSession} from '@/contract/common';

/** The running year. Some servers write the mark as a text, and "0" isn't one. */
export const activeSession = <Session extends AcademicSession>(sessions: readonly Session[]) =>
  sessions.findLast(({active}) => Number(active) === 1);
