import {raise, withMinus} from './HtmlBodyLists';
import {readLength, type Attributes} from './HtmlBodyStyle';

/** An element of a formula, or its text. */
export type MathNode = {name: string; attributes: Attributes; children: (MathNode | string)[]};

const glyphs: Record<string, string> = {
  '1/2': '½',
  '1/3': '⅓',
  '2/3': '⅔',
  '1/4': '¼',
  '3/4': '¾',
  '1/5': '⅕',
  '1/6': '⅙',
  '1/8': '⅛',
  '3/8': '⅜',
  '5/8': '⅝',
  '7/8': '⅞',
};

/** One number, name, root or power: what it belongs to cannot be mistaken. */
const isSingle = (text: string) =>
  /^[√∛∜]?(\d+([.,]\d+)*|\p{L})?[½⅓⅔¼¾⅕⅙⅛⅜⅝⅞]?[⁰¹²³⁴-⁹⁺-⁾ⁿ₀-₎]*$/u.test(text) ||
  /^\([^()]*\)$/.test(text);
const grouped = (text: string) => (isSingle(text) ? text : `(${text})`);
/** What a power or index stands at: only a fraction or a root needs the brackets that the page leaves out. */
const base = (text: string) =>
  /[/√∛∜^_]/.test(text) && !/^\([^()]*\)$/.test(text) ? `(${text})` : text;

/** Only what the page itself calls blank: a hard blank is one that somebody wanted. */
const trimmed = (text: string) => text.replace(/^[ \t\r\n]+|[ \t\r\n]+$/g, '');

/** An exponent, also where no raised letters exist for it. */
export const power = (text: string) => raise(text.replace(/ /g, ''), 'sup') ?? `^${grouped(text)}`;
const index = (text: string) => raise(text.replace(/ /g, ''), 'sub') ?? `_${grouped(text)}`;

const between = /^[+−=×÷*·<>≤≥≠≈±∓→⟶⇒⇔↔⇌∈∪∩]$/;

const operator = (sign: string, before: string) => {
  const written = withMinus(sign);
  if (!between.test(written)) {
    return /^[,;]$/.test(sign) ? `${sign} ` : sign;
  }
  // A sign at the start belongs to what follows.
  return !before.trim() || /[(\[=,]\s*$/.test(before) ? written : ` ${written} `;
};

/** "2/5", "x/(2a)", but not "(2/5)". */
const endsInFraction = /\/(?=.)[^\s()]*(\(.*\)[^\s()]*)?$/;

const row = (nodes: readonly (MathNode | string)[]): string => {
  let last = '';
  const whole = nodes.reduce<string>((before, node) => {
    const text = typeof node === 'string' ? trimmed(node) : formula(node, before);
    // "sin x", "2 3/5" and "2/5 x" are two things, "NaCl" is one.
    const isApart =
      /(^|\P{L})\p{Ll}{2,}$/u.test(last) ||
      endsInFraction.test(last) ||
      (/\d$/.test(before) && /^[\d(]/.test(text) && text.includes('/'));
    last = text || last;
    return before + (isApart && /^[\p{L}\d(√∛∜]/u.test(text) ? ' ' : '') + text;
  }, '');
  return trimmed(whole.replace(/ {2,}/g, ' '));
};

/** Invisible signs say "times" or "applied to" to programs. */
const clean = (text: string) => text.replace(/[\u2061-\u2064]/g, '');

/** Signs over a name, as the characters that join the letter before them. */
const accents: Record<string, string> = {
  '¯': '\u0304',
  '‾': '\u0304',
  ˉ: '\u0304',
  _: '\u0304',
  '→': '\u20d7',
  '⇀': '\u20d7',
  '^': '\u0302',
  ˆ: '\u0302',
  '~': '\u0303',
  '˜': '\u0303',
  '.': '\u0307',
  '˙': '\u0307',
};

/** "x̄"; a bar over several letters is one line. */
const accented = (text: string, accent: string) =>
  accent === '\u0304' && text.length > 1 ? text.replace(/./gu, '$&\u0305') : text + accent;

const roots: Record<string, string> = {2: '√', 3: '∛', 4: '∜'};

const formula = ({name, attributes, children}: MathNode, before = ''): string => {
  const nodes = children.filter(child => typeof child !== 'string' || trimmed(child));
  const part = (at: number) => (nodes[at] === undefined ? '' : row([nodes[at]]));
  switch (name) {
    case 'mo':
      return operator(clean(row(nodes)), before);
    case 'mfrac': {
      const [over, under] = [part(0), part(1)];
      return glyphs[`${over}/${under}`] ?? `${grouped(over)}/${grouped(under)}`;
    }
    case 'mover':
    case 'munder':
    case 'munderover': {
      const core = part(0);
      const notes = [part(1), part(2)];
      const accent = name === 'mover' && accents[notes[0]!];
      if (accent && core) {
        return accented(core, accent);
      }
      // At an arrow stands what a reaction needs: "—heat→".
      if (/^[→⟶⇌]$/.test(core)) {
        return ` —${notes.filter(Boolean).join(', ')}${core} `;
      }
      const [under, over] = name === 'mover' ? notes.reverse() : notes;
      return `${base(core)}${under && index(under)}${over && power(over)} `;
    }
    case 'msup':
      return base(part(0)) + power(part(1));
    case 'msub':
      return base(part(0)) + index(part(1));
    case 'msubsup':
      return base(part(0)) + index(part(1)) + power(part(2));
    case 'mmultiscripts': {
      const at = nodes.findIndex(node => typeof node !== 'string' && node.name === 'mprescripts');
      const scripts = (from: number, to: number) =>
        nodes.slice(from, to).map((_, place) => {
          const text = part(from + place);
          return text && (place % 2 ? power(text) : index(text));
        });
      const end = at < 0 ? nodes.length : at;
      // The mass stands before the number: ²³⁵₉₂U.
      return [...scripts(end + 1, nodes.length).reverse(), part(0), ...scripts(1, end)].join('');
    }
    case 'msqrt':
      return `√${grouped(row(nodes))}`;
    case 'mroot': {
      const degree = part(1);
      return `${roots[degree] ?? `${power(degree)}√`}${grouped(part(0))}`;
    }
    case 'mfenced': {
      const {open = '(', close = ')', separators = ','} = attributes;
      const mark = separators.trim().slice(0, 1);
      return open + nodes.map((_, at) => part(at)).join(mark && `${mark} `) + close;
    }
    case 'mspace':
      return attributes.linebreak === 'newline' || (readLength(attributes.width) ?? 0) > 8
        ? '\u2003'
        : ' ';
    case 'mtable':
      return nodes.map((_, at) => part(at)).join('; ');
    case 'mtr':
      return nodes.map((_, at) => part(at)).join(' ');
    case 'annotation':
    case 'annotation-xml':
      return '';
    default:
      return clean(row(nodes));
  }
};

/** A formula on one line, so that its meaning stays: "½ + x² = √16". */
export const writeFormula = (math: MathNode) => formula(math);
