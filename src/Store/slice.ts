/** A slice is a table of named operations; these are the kinds of operation it can hold. */

/** What a dispatched operation looks like; some slices keep it whole. */
export type OperationRecord<P = unknown> = {type: string; payload: P};

/** A field that keeps the whole operation record: its readers take the value from `payload`. */
export type Recorded<T> = {type?: string; payload?: T};

type Stores<F extends string> = {kind: 'stores'; field: F; lowers: readonly string[]};
type Records<F extends string> = {kind: 'records'; field: F};
type Flags<F extends string> = {kind: 'flags'; field: F; value: boolean};
type Empties<F extends string> = {kind: 'empties'; fields: readonly F[]};

/** stores the payload in a field */
export const set = <F extends string>(field: F): Stores<F> => ({kind: 'stores', field, lowers: []});
/** stores the payload in a field and ends the busy state */
export const data = <F extends string>(field: F, ...lowers: string[]): Stores<F> => ({
  kind: 'stores',
  field,
  lowers,
});
/** stores the whole operation record in a field */
export const record = <F extends string>(field: F): Records<F> => ({kind: 'records', field});
/** sets a flag, whatever it is given */
export const raise = <F extends string>(field: F): Flags<F> => ({
  kind: 'flags',
  field,
  value: true,
});
/** clears a flag, whatever it is given */
export const lower = <F extends string>(field: F): Flags<F> => ({
  kind: 'flags',
  field,
  value: false,
});
/** returns fields to their initial value */
export const empty = <F extends string>(...fields: F[]): Empties<F> => ({kind: 'empties', fields});

/** A rule of its own: the fields that change. */
type Changes<S> = (state: S, payload: never) => Partial<S>;

type Operation<S> =
  | Stores<keyof S & string>
  | Records<keyof S & string>
  | Flags<keyof S & string>
  | Empties<keyof S & string>
  | Changes<S>;

type Creator<S, O> =
  O extends Stores<infer F extends keyof S & string>
    ? (payload: S[F]) => OperationRecord<S[F]>
    : O extends Records<infer F extends keyof S & string>
      ? (payload: S[F] extends Recorded<infer P> ? P : never) => OperationRecord
      : O extends Flags<string>
        ? (payload?: boolean) => OperationRecord
        : O extends Empties<string>
          ? () => OperationRecord
          : O extends (state: never) => unknown
            ? () => OperationRecord
            : O extends (state: never, payload: infer P) => unknown
              ? (payload: P) => OperationRecord<P>
              : never;

const apply = <S extends object>(
  state: S,
  operation: Operation<S>,
  action: OperationRecord,
  initial: S,
) => {
  if (typeof operation === 'function') {
    return operation(state, action.payload as never);
  }
  switch (operation.kind) {
    case 'stores':
      return {
        [operation.field]: action.payload,
        ...Object.fromEntries(operation.lowers.map(flag => [flag, false])),
      };
    case 'records':
      return {[operation.field]: {type: action.type, payload: action.payload}};
    case 'flags':
      return {[operation.field]: operation.value};
    case 'empties':
      return Object.fromEntries(operation.fields.map(field => [field, initial[field]]));
  }
};

export const slice = <S extends object, const Table extends Record<string, Operation<S>>>(
  name: string,
  initial: S,
  operations: Table,
) => {
  const byType = new Map(
    Object.entries(operations).map(([key, value]) => [`${name}/${key}`, value]),
  );
  const reducer = (state: S = initial, action: {type: string}): S => {
    const operation = byType.get(action.type);
    return operation
      ? {...state, ...apply(state, operation, action as OperationRecord, initial)}
      : state;
  };
  const actions = Object.fromEntries(
    Object.keys(operations).map(key => [
      key,
      (payload: unknown) => ({type: `${name}/${key}`, payload}),
    ]),
  ) as {[Key in keyof Table]: Creator<S, Table[Key]>};
  return {name, initial, reducer, actions};
};
