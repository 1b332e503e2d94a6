import type {PayloadAction} from '@reduxjs/toolkit';
import {setAutoFreeze} from 'immer';

// Freezing would visit every row of a long list.
setAutoFreeze(false);

/** A field that keeps the whole action: its readers take the value from `payload`. */
export type Recorded<T> = {type?: string; payload?: T};
type Payload<T> = T extends Recorded<infer P> ? P : never;

/** The fields that hold a switch, such as a busy flag. */
type Flag<S> = {[F in keyof S]-?: S[F] extends boolean | undefined ? F : never}[keyof S];

/**
 * The reducers that most slices consist of, for the state that begins as `initialState`. Many setters of
 * busy flags have no caller, since `useLoad` knows what is busy: their names are fixed.
 */
export const operationsOf = <S extends object>(initialState: S) => {
  const put = <F extends keyof S>(state: S, fields: readonly F[], value: unknown) =>
    fields.forEach(field => (state[field] = value as S[F]));
  return {
    /** stores the payload in a field */
    set:
      <F extends keyof S>(field: F) =>
      (state: S, {payload}: PayloadAction<S[F]>) =>
        put(state, [field], payload),
    /** stores the payload in a field and ends its busy states */
    data:
      <F extends keyof S>(field: F, ...busy: Flag<S>[]) =>
      (state: S, {payload}: PayloadAction<S[F]>) => {
        put(state, [field], payload);
        put(state, busy, false);
      },
    /** stores the whole action in a field */
    record:
      <F extends keyof S>(field: F) =>
      (state: S, {type, payload}: PayloadAction<Payload<S[F]>>) =>
        put(state, [field], {type, payload}),
    /** sets a switch */
    raise: (flag: Flag<S>) => (state: S) => put(state, [flag], true),
    /** clears a switch */
    lower: (flag: Flag<S>) => (state: S) => put(state, [flag], false),
    /** returns fields to their initial value */
    empty:
      (...fields: (keyof S)[]) =>
      (state: S) =>
        fields.forEach(field => (state[field] = initialState[field])),
  };
};
