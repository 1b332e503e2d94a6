const utf8 = new TextEncoder();

/** The entry holds JSON within JSON, and a letter of Hindi takes three bytes. */
const bytesOf = (value: unknown) =>
  utf8.encode(JSON.stringify(JSON.stringify(value) ?? '')).length + 1;

/** Names and values of a record one by one, of a list its rows. */
const partsOf = (value: unknown): unknown[] =>
  typeof value !== 'object' || value === null || Array.isArray(value)
    ? [value].flat()
    : Object.entries(value).flatMap(([name, field]) => [name, ...partsOf(field)]);

/** Whether a value's JSON is that short. It ends at the first row too many: a list can be a hundred times its share. */
const isWithin = (value: unknown, length: number) => {
  let rest = length;
  return partsOf(value).every(part => (rest -= (JSON.stringify(part) ?? '').length + 1) >= 0);
};

/** A picture can be written into its own address, which then has thousands of letters. */
const isPicture = (value: unknown) =>
  typeof value === 'string' && value.length > 2000 && /^(data:|[^\s<[{]+$)/.test(value);

/**
 * Pictures go before rows do: a saved account that isn't stored loses its password, too, and a session its
 * school.
 */
const withoutPictures = (value: unknown): unknown => {
  if (typeof value !== 'object' || value === null) {
    return isPicture(value) ? undefined : value;
  }
  return Array.isArray(value)
    ? value.map(withoutPictures)
    : Object.fromEntries(
        Object.entries(value).map(([name, field]) => [name, withoutPictures(field)]),
      );
};

/** The first rows of a list, as many as fit; any other value whole or not at all. */
const fitting = (value: unknown, room: number): {kept: unknown; bytes: number} => {
  if (!Array.isArray(value)) {
    const kept = withoutPictures(value);
    const bytes = isWithin(kept, room) ? bytesOf(kept) : Infinity;
    return bytes <= room ? {kept, bytes} : {kept: undefined, bytes: 0};
  }
  const kept: unknown[] = [];
  let bytes = 0;
  for (const row of value as unknown[]) {
    const known = withoutPictures(row);
    const size = bytesOf(known);
    if (bytes + size > room) {
      break;
    }
    bytes += size;
    kept.push(known);
  }
  return {kept, bytes};
};

/** A slice cut to its share. The later fields leave most of the room to the first. */
export const withinShare = <S extends object>(slice: S, share: number): S => {
  if (isWithin(slice, share / 3) || (isWithin(slice, share) && bytesOf(slice) <= share)) {
    return slice;
  }
  const fields = Object.entries(slice);
  let room = share;
  for (let left = fields.length; left > 0; left--) {
    const field = fields[left - 1]!;
    const {kept, bytes} = fitting(field[1], room / left);
    field[1] = kept;
    room -= bytes;
  }
  return Object.fromEntries(fields) as S;
};
