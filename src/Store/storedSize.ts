const utf8 = new TextEncoder();

/** The entry holds JSON within JSON, and a letter of Hindi takes three bytes. */
const bytesOf = (value: unknown) =>
  utf8.encode(JSON.stringify(JSON.stringify(value) ?? '')).length + 1;

/** The first rows of a list, as many as fit; any other value whole or not at all. */
const fitting = (value: unknown, room: number): {kept: unknown; bytes: number} => {
  if (!Array.isArray(value)) {
    const bytes = bytesOf(value);
    return bytes <= room ? {kept: value, bytes} : {kept: undefined, bytes: 0};
  }
  let bytes = 0;
  const end = value.findIndex(row => {
    const size = bytesOf(row);
    const isOver = bytes + size > room;
    bytes += isOver ? 0 : size;
    return isOver;
  });
  return {kept: end < 0 ? value : value.slice(0, end), bytes};
};

/** A slice cut to its share. The later fields leave most of the room to the first. */
export const withinShare = <S extends object>(slice: S, share: number): S => {
  if (JSON.stringify(slice).length * 3 <= share) {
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
