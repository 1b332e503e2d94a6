import type {Choice} from '../../src/contract/common';

const escaped = (text: string) => text.replace(/[&<>"]/g, sign => `&#${sign.charCodeAt(0)};`);

/** Plain text as the HTML that the school's editor would write: "- " starts a list item. */
export const asHtml = (text: string) =>
  text
    .split(/\r?\n/)
    .map(line =>
      line.startsWith('- ') ? `<li>${escaped(line.slice(2))}</li>` : `<p>${escaped(line)}</p>`,
    )
    .join('')
    .replace(/(<li>.*<\/li>)/g, '<ul>$1</ul>');

/** Ids travel as numbers or as text. */
export const same = (one: unknown, other: unknown) => String(one) === String(other);

export const firstName = (name: string) => name.split(' ')[0] ?? name;

/** "Red, Blue" as one of the server's choice lists, numbered from 1. */
export const choices = (names: string): Choice[] =>
  names.split(', ').map((name, index) => ({id: index + 1, name}));

/** Ids that stand in one text, with or without a blank after each comma. */
export const idsIn = (text: unknown) =>
  String(text ?? '')
    .split(',')
    .map(id => id.trim())
    .filter(Boolean);

/** A list that begins at another place, so that children differ in what they have. */
export const startingAt = <Item>(list: readonly Item[], place: number) => [
  ...list.slice(place % list.length),
  ...list.slice(0, place % list.length),
];
