import type {Choice, Id} from '@/contract/common';

import {sameId} from './sameId';

/**
 * What a record has chosen, as a field of a form takes it: by its id among the `choices`, if there are
 * any. One that they don't know keeps its id, for the way back to the school.
 */
export const choiceOf = (
  {id, name}: {id?: Id | null; name?: string | null},
  choices: readonly Choice[] = [],
): Choice | undefined =>
  id === undefined || id === null || id === ''
    ? undefined
    : (choices.find(choice => sameId(choice.id, id)) ?? {id, name: name ?? ''});
