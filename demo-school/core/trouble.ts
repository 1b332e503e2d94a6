const kinds = [
  'slow',
  'cut',
  'lost',
  'status',
  'tooLarge',
  'refused',
  'empty',
  'emptyList',
  'sentences',
  'records',
  'nulls',
] as const;

/**
 * slow: answers after `ms`, which also puts off any other trouble · cut: the connection breaks without
 * an answer · lost: the same, but the school has done what was asked · status: refused with `status` and
 * `message` · tooLarge: a web server's page with status 413, for bodies of more than `bytes` alone ·
 * refused: an answer that says `success: false` and `message` · empty: an empty body · emptyList: the
 * answer with its lists emptied · sentences, records: "No records found" or `{}` in place of every list ·
 * nulls: `null` for every value but the ids, and as the first row of every list
 */
export type Trouble = {
  /** as in the app's endpoint table, without its query; "*" is every path */
  path: string;
  kind: (typeof kinds)[number];
  /** how many requests; 1 when left out */
  times?: number | 'all';
  status?: number;
  message?: string;
  ms?: number;
  /** one megabyte when left out, as web servers have it */
  bytes?: number;
};

export const isTrouble = (value: Record<string, unknown>): value is Trouble =>
  typeof value.path === 'string' && kinds.includes(value.kind as Trouble['kind']);

export const bare = (path: string) => path.replace(/^\/+|\?.*$/g, '');

export const troubleDesk = () => {
  let waiting: (Trouble & {left: number})[] = [];
  return {
    add: ({times = 1, ...trouble}: Trouble) => {
      waiting.push({...trouble, left: times === 'all' ? Infinity : times});
    },
    clear: () => {
      waiting = [];
    },
    /** What happens to this request; uses up one time of it. */
    next: (path: string, size: number): Trouble | undefined => {
      const trouble = waiting.find(
        each =>
          (each.path === '*' || bare(each.path) === bare(path)) &&
          (each.kind !== 'tooLarge' || size > (each.bytes ?? 1_000_000)),
      );
      if (trouble && --trouble.left <= 0) {
        waiting = waiting.filter(each => each !== trouble);
      }
      return trouble;
    },
  };
};

const emptied = (record: unknown) =>
  Object.fromEntries(
    Object.entries(record ?? {}).map(([name, value]) => [name, Array.isArray(value) ? [] : value]),
  );

/** The reply with every list emptied that stands in it, in its `data`, or as its `data`. */
export const withoutLists = (reply: unknown): unknown => {
  const {data, ...rest} = (reply ?? {}) as {data?: unknown};
  return {...emptied(rest), data: Array.isArray(data) ? [] : emptied(data)};
};

/** The reply as some schools write it, with `none` in place of every list. */
export const withListsAs = (none: unknown, value: unknown): unknown =>
  Array.isArray(value)
    ? none
    : typeof value === 'object' && value
      ? Object.fromEntries(
          Object.entries(value).map(([name, each]) => [name, withListsAs(none, each)]),
        )
      : value;

const nulled = (value: unknown): unknown => {
  if (Array.isArray(value)) {
    return [null, ...value.map(nulled)];
  }
  return typeof value === 'object' && value
    ? Object.fromEntries(
        Object.entries(value).map(([name, each]) => [
          name,
          /id$/i.test(name) ? each : nulled(each),
        ]),
      )
    : null;
};

/** The reply of a school that knows next to nothing. */
export const withNulls = (reply: unknown): unknown => {
  const {data, ...rest} = (reply ?? {}) as {data?: unknown};
  const lists = Object.entries(rest).filter(([, value]) => Array.isArray(value));
  return {...rest, ...(nulled(Object.fromEntries(lists)) as object), data: nulled(data)};
};
