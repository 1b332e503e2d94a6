import {readStyle, type Attributes} from './HtmlBodyStyle';

/** A list while it is read: what its next entry is counted as. */
export type List = {next: number; style: string};

const letters = (count: number): string =>
  count > 0
    ? letters(Math.floor((count - 1) / 26)) + String.fromCharCode(97 + ((count - 1) % 26))
    : '';

const romanSigns = Object.entries({l: 50, xl: 40, x: 10, ix: 9, v: 5, iv: 4, i: 1});

const roman = (count: number) => {
  let left = Math.min(Math.max(count, 0), 89);
  return romanSigns.reduce((text, [sign, value]) => {
    const times = Math.floor(left / value);
    left %= value;
    return text + sign.repeat(times);
  }, '');
};

/** By the names of the HTML attribute and of the style. */
const numberings = new Map<string, (count: number) => string | undefined>(
  Object.entries({
    none: () => undefined,
    disc: () => '•',
    circle: () => '•',
    square: () => '•',
    decimal: count => `${count}.`,
    a: count => `${letters(count)}.`,
    'lower-alpha': count => `${letters(count)}.`,
    'lower-latin': count => `${letters(count)}.`,
    A: count => `${letters(count).toUpperCase()}.`,
    'upper-alpha': count => `${letters(count).toUpperCase()}.`,
    'upper-latin': count => `${letters(count).toUpperCase()}.`,
    i: count => `${roman(count)}.`,
    'lower-roman': count => `${roman(count)}.`,
    I: count => `${roman(count).toUpperCase()}.`,
    'upper-roman': count => `${roman(count).toUpperCase()}.`,
  }),
);

/** How a list, or one entry of it, wants to be numbered. */
export const numberingOf = ({style, type}: Attributes) => {
  const rules = readStyle(style);
  const wish = rules['list-style-type'] ?? rules['list-style'] ?? type ?? '';
  return wish.split(' ').find(word => numberings.has(word));
};

export const bulletOf = (list: List, entry: Attributes) => {
  list.next = Math.trunc(Number(entry.value)) || list.next;
  return numberings.get(numberingOf(entry) ?? list.style)?.(list.next++);
};

const raised = {
  sup: [
    "0123456789+−=()/.abcdefghijklmnoprstuvwxyzABDEGHIJKLMNOPRTUVW∘°'′″",
    '⁰¹²³⁴⁵⁶⁷⁸⁹⁺⁻⁼⁽⁾⁄·ᵃᵇᶜᵈᵉᶠᵍʰⁱʲᵏˡᵐⁿᵒᵖʳˢᵗᵘᵛʷˣʸᶻᴬᴮᴰᴱᴳᴴᴵᴶᴷᴸᴹᴺᴼᴾᴿᵀᵁⱽᵂ°°′′″',
  ],
  sub: ['0123456789+−=()aehijklmnoprstuvx', '₀₁₂₃₄₅₆₇₈₉₊₋₌₍₎ₐₑₕᵢⱼₖₗₘₙₒₚᵣₛₜᵤᵥₓ'],
};

/** A minus also where a keyboard's dash, a textbook's or a word processor's stands for it. */
export const withMinus = (text: string) => text.replace(/[-‐‑–]/g, '−');

/** Raised and lowered text as characters of their own; nothing when the text holds others. */
export const raise = (text: string, to: 'sup' | 'sub') => {
  const [plain = '', lifted = ''] = raised[to];
  // No raised "S" exists for "1ST".
  const isOrdinal = to === 'sup' && /^(st|nd|rd|th)$/i.test(text);
  const characters = [...withMinus(isOrdinal ? text.toLowerCase() : text)].map(
    character => lifted[plain.indexOf(character)],
  );
  return characters.includes(undefined) ? undefined : characters.join('');
};
