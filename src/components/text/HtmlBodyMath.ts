import {raise} from './HtmlBodyLists';

/** An element of a formula, or its text. */
export type MathNode = {name: string; children: (MathNode | string)[]};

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
  /^√?(\d+([.,]\d+)*|\p{L})?[½⅓⅔¼¾⅕⅙⅛⅜⅝⅞]?[⁰¹²³⁴-⁹⁺-⁾ⁿ₀-₎]*$/u.test(text) ||
  /^\([^()]*\)$/.test(text);
const grouped = (text: string) => (isSingle(text) ? text : `(${text})`);

/** An exponent, also where no raised letters exist for it. */
export const power = (text: string) => raise(text.replace(/ /g, ''), 'sup') ?? `^${grouped(text)}`;
const index = (text: string) => raise(text.replace(/ /g, ''), 'sub') ?? `_${grouped(text)}`;

const between = /^[-+−=×÷*·<>≤≥≠≈±∓→⇒∈∪∩]$/;

const operator = (sign: string, before: string) => {
  if (!between.test(sign)) {
    return /^[,;]$/.test(sign) ? `${sign} ` : sign;
  }
  const written = sign === '-' ? '−' : sign;
  // A sign at the start belongs to what follows.
  return !before.trim() || /[(\[=,]\s*$/.test(before) ? written : ` ${written} `;
};

const row = (nodes: readonly (MathNode | string)[]): string =>
  nodes
    .reduce<string>((before, node) => {
      const text = typeof node === 'string' ? node.trim() : formula(node, before);
      // "sin x" and "2 3/5" are two things.
      const isApart =
        /\p{L}{2,}$/u.test(before) ||
        (/\d$/.test(before) && /^[\d(]/.test(text) && text.includes('/'));
      return before + (isApart && /^[\p{L}\d(√]/u.test(text) ? ' ' : '') + text;
    }, '')
    .replace(/ {2,}/g, ' ')
    .trim();

/** Invisible signs say "times" or "applied to" to programs. */
const clean = (text: string) => text.replace(/[\u2061-\u2064]/g, '');

const formula = ({name, children}: MathNode, before = ''): string => {
  const nodes = children.filter(child => typeof child !== 'string' || child.trim());
  const part = (at: number) => (nodes[at] === undefined ? '' : row([nodes[at]]));
  switch (name) {
    case 'mo':
      return operator(clean(row(nodes)), before);
    case 'mfrac': {
      const [over, under] = [part(0), part(1)];
      return glyphs[`${over}/${under}`] ?? `${grouped(over)}/${grouped(under)}`;
    }
    case 'msup':
    case 'mover':
      return grouped(part(0)) + power(part(1));
    case 'msub':
    case 'munder':
      return grouped(part(0)) + index(part(1));
    case 'msubsup':
    case 'munderover':
      return grouped(part(0)) + index(part(1)) + power(part(2));
    case 'msqrt':
      return `√${grouped(row(nodes))}`;
    case 'mroot':
      return `${power(part(1))}√${grouped(part(0))}`;
    case 'mfenced':
      return `(${nodes.map((_, at) => part(at)).join(', ')})`;
    case 'mtable':
      return `[${nodes.map((_, at) => part(at)).join('; ')}]`;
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
