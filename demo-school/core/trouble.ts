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
  'gaps',
  'loose',
  'nulls',
] as const;

/**
 * slow: answers after `ms`, which also puts off any other trouble · cut: the connection breaks without
 * an answer · lost: the same, but the school has done what was asked · status: refused with `status` and
 * `message` · tooLarge: a web server's page with status 413, for bodies of more than `bytes` alone ·
 * refused: an answer that says `success: false` and `message` · empty: an empty body · emptyList: the
 * answer with its lists emptied · sentences, records: "0 records found" or `{}` in place of every list ·
 * gaps: `{"0": …, "2": …}` in place of every list · loose: numbers as texts and back, switches as 0 or 1 ·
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

type Rewriting = {list?: (rows: unknown[]) => unknown; plain?: (value: unknown) => unknown};

/** The reply as some schools write it. */
const rewritten = (value: unknown, how: Rewriting): unknown => {
  if (Array.isArray(value)) {
    const {list = (rows: unknown[]) => rows} = how;
    return list(value.map(row => rewritten(row, how)));
  }
  return typeof value === 'object' && value
    ? Object.fromEntries(Object.entries(value).map(([name, each]) => [name, rewritten(each, how)]))
    : (how.plain?.(value) ?? value);
};

/** Numbers as texts, texts of digits as numbers, and 0 and 1 for a switch. */
const loose = (value: unknown) => {
  if (typeof value === 'boolean') {
    return Number(value);
  }
  if (typeof value === 'number') {
    return value > 1 ? String(value) : value;
  }
  return typeof value === 'string' && String(Number(value)) === value ? Number(value) : value;
};

const untidy: Partial<Record<Trouble['kind'], Rewriting>> = {
  sentences: {list: () => '0 records found'},
  records: {list: () => ({})},
  gaps: {list: rows => Object.fromEntries(rows.map((row, at) => [at * 2, row]))},
  loose: {plain: loose},
};

export const written = (reply: unknown, kind: Trouble['kind']) =>
  rewritten(reply, untidy[kind] ?? {});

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
