import {readJsonText} from './readJsonText';

/**
 * What the server answers is described once, by kinds: they read an answer in place, and its type follows from
 * them. Servers are untidy, so a field may be missing unless its record names it first; what a record doesn't
 * name stays as it came. Reading twice changes nothing.
 */
export type Kind<Value, Sent = Value> = {
  /** the value as the app knows it; undefined for one that is missing */
  (value: unknown): Value | undefined;
  /** never set: what a tidy server writes, where that is something else */
  sent?: Sent;
};

/** Describes any value. */
export type AnyKind = Kind<unknown, unknown>;

/** The type of a value that was read, and of one that a server may send. */
export type Of<K> = K extends (value: unknown) => infer Value ? Exclude<Value, undefined> : never;
export type Sent<K> = K extends {sent?: infer Value} ? Exclude<Value, undefined> : never;

/** Words. An album's name, 1857, may come as a number; what can't be rendered is missing. */
export const text: Kind<string> = value =>
  typeof value === 'string' ? value : typeof value === 'number' ? String(value) : undefined;

const figure = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? value : undefined;

/** An id stays as it came: it goes back to the server. */
export const id: Kind<string | number> = figure;

/** An amount is shown and sent as the school wrote it; `numberOf` counts with it. */
export const amount: Kind<string | number> = figure;

/** What the app counts with and never sends back: "12" is 12. */
export const number: Kind<number, string | number> = value => {
  const known = typeof value === 'string' && value.trim() ? Number(value) : value;
  return typeof known === 'number' && Number.isFinite(known) ? known : undefined;
};

/** One of a few words that only TypeScript knows. */
export const word = <Word extends string>() => text as Kind<Word>;

type Switch = boolean | number | string;

const switchOf =
  (isOn: (value: unknown) => boolean): Kind<boolean, Switch> =>
  value =>
    value === null || value === undefined ? undefined : isOn(value);

/**
 * On when true, a number other than 0 or any text that is not empty, also "0". Older fields are read so;
 * new ones take `nonZero`.
 */
export const truthy = switchOf(Boolean);

const isZero = (value: unknown) => ['0', 'false', ''].includes(String(value).trim());

/** A switch that "0" turns off, too. */
export const nonZero = switchOf(value => !isZero(value));

/** A switch that only `true` turns on, written as 1 or as a text by some. */
export const yes = switchOf(value => ['1', 'true'].includes(String(value)));

/** Whatever it is, it stays so. */
export const anything: Kind<unknown> = value => value ?? undefined;

/** What goes back to the server as it came, `null` included. */
export const asSent = <Value = string | number | null>(): Kind<Value> =>
  (value => value) as Kind<Value>;

/** For a field whose `null` tells something else than its absence. */
export const orNull = <K extends AnyKind>(kind: K) =>
  ((value: unknown) => (value === null ? null : kind(value))) as Kind<Of<K> | null, Sent<K> | null>;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const put = (record: Record<string, unknown>, name: string, before: unknown, value: unknown) => {
  if (value === undefined) {
    delete record[name];
  } else if (value !== before) {
    record[name] = value;
  }
};

type Fields = Record<string, AnyKind>;
type Known<F> = {[Name in keyof F]: Of<F[Name]>};
type Written<F> = {[Name in keyof F]: Sent<F[Name]> | null};
type Flat<T> = {[Name in keyof T]: T[Name]};

/**
 * A record of fields that may be missing; `always` names those that no record is known to lack. That is for
 * TypeScript alone: nothing checks it, and a row without its `id` passes. Others take its fields over:
 * `record({...student.fields, house: text})`.
 */
export const record = <F extends Fields, A extends Fields = Record<never, never>>(
  fields: F,
  always?: A,
): Kind<
  Flat<Known<A> & Partial<Known<F>>>,
  Flat<{[Name in keyof A]: Sent<A[Name]>} & Partial<Written<F>>>
> & {
  fields: F;
  always: A;
} => {
  const all = {...always, ...fields} as Fields;
  const names = Object.keys(all);
  const kinds = Object.values(all);
  const read = (value: unknown) => {
    if (!isRecord(value)) {
      // PHP writes [] for a record without fields.
      return Array.isArray(value) && !value.length ? {} : undefined;
    }
    for (let at = 0; at < names.length; at++) {
      const name = names[at]!;
      const field = value[name];
      if (field !== undefined) {
        put(value, name, field, kinds[at]!(field));
      }
    }
    return value;
  };
  return Object.assign(read, {fields, always}) as never;
};

const isWholeNumber = (name: string) => /^\d+$/.test(name);

/**
 * Rows as a server may write them: PHP makes `{"0": …, "2": …}` of a list that has lost a row, and others
 * write `{}` or a sentence in place of an empty one. An empty text knows nothing of them.
 */
const rowsIn = (value: unknown, keepsPlaces: boolean): unknown[] | undefined => {
  if (Array.isArray(value)) {
    return value;
  }
  if (!isRecord(value)) {
    return value === '' || value === null || value === undefined ? undefined : [];
  }
  const names = Object.keys(value);
  if (!names.every(isWholeNumber)) {
    return [];
  }
  // Rows can have ids for names: a place is a small number.
  const places = Number(names.at(-1)) + 1;
  return keepsPlaces && places < 1000
    ? Array.from({length: places || 0}, (_, place) => value[place])
    : Object.values(value);
};

const rowsOf =
  (kind: AnyKind, keepsPlaces: boolean) =>
  (value: unknown): unknown[] | undefined => {
    const rows = rowsIn(value, keepsPlaces);
    if (!rows) {
      return undefined;
    }
    let kept = 0;
    for (const row of rows) {
      const known = kind(row);
      if (known !== undefined || keepsPlaces) {
        rows[kept++] = known ?? null;
      }
    }
    rows.length = kept;
    return rows;
  };

export const list = <K extends AnyKind>(kind: K) => rowsOf(kind, false) as Kind<Of<K>[], Sent<K>[]>;

/** Rows that count by their places: one without a record stays as null. */
export const places = <K extends AnyKind>(kind: K) =>
  rowsOf(kind, true) as Kind<(Of<K> | null)[], (Sent<K> | null)[]>;

/** A record whose fields have the school's own names. */
export const map = <K extends AnyKind>(kind: K) =>
  ((value: unknown) => {
    // PHP writes a list where the names are 0, 1, 2, or where there are none.
    const known = Array.isArray(value) ? {...value} : value;
    if (!isRecord(known)) {
      return undefined;
    }
    for (const name of Object.keys(known)) {
      put(known, name, known[name], kind(known[name]));
    }
    return known;
  }) as Kind<Record<string, Of<K>>, Record<string, Sent<K>>>;

/** What may travel as JSON text. A damaged one spoils the whole answer: it must not pass for "nothing there". */
export const json = <K extends AnyKind>(kind: K) =>
  ((value: unknown) =>
    kind(typeof value === 'string' && /[[{]/.test(value) ? readJsonText(value) : value)) as Kind<
    Of<K>,
    Sent<K> | string
  >;

/** The body of every reply; `data` holds what the operation delivers, others stand beside it. */
export const reply = <K extends AnyKind, F extends Fields = Record<never, never>>(
  data: K,
  beside?: F,
) =>
  record({
    data,
    message: text,
    success: nonZero,
    token: text,
    ...(beside as F),
  });
