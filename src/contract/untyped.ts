import {asTyped} from './asTyped';
import type {Kind} from './kinds';

/** For answers that have no description yet. */
export const untyped =
  <Reply>(keepsFields = false): Kind<Reply> =>
  value =>
    asTyped(value || undefined, keepsFields) as Reply | undefined;
