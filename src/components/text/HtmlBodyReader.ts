import {Parser} from 'htmlparser2';

import {bulletOf, raise, type List} from './HtmlBodyLists';
import {power, writeFormula, type MathNode} from './HtmlBodyMath';
import {
  backgroundOf,
  hasBorder,
  lookOf,
  readLength,
  readStyle,
  type Attributes,
  type Look,
} from './HtmlBodyStyle';
import {writeBlocks, type Align, type Block, type Cell, type Setting} from './HtmlBodyWriter';

type Table = {rows: Cell[][]; hasLines: boolean};

/** What an element hands down to the text and the elements in it. */
type Context = Setting & {
  look: Look;
  isHidden?: boolean;
  isVerbatim?: boolean;
  raised?: 'sup' | 'sub';
  /** the element of a formula */
  math?: MathNode;
  /** the colour behind the text */
  paper?: string;
  list?: List;
  table?: Table;
  tableDepth: number;
  /** what is left to do when the element ends */
  close?: () => void;
};

const names = (text: string) => new Set(text.split(' '));

/** Programs, frames and fields: nothing of their content is a text for readers. */
const silent = names(
  'script style head title template noscript iframe frame frameset object embed applet svg video audio canvas map select button textarea',
);
/** These stand apart from what is above and below them. */
const paragraphs = names('p ul ol dl blockquote pre table figure h1 h2 h3 h4 h5 h6');
const blocks = names(
  'div li dt dd center article section header footer main aside nav address form fieldset legend figcaption caption body html hr tr td th details summary',
);

/** Tables in tables in tables are somebody's page layout: their cells follow one another. */
const deepestTable = 2;
/** Pictures of at most this height stand in the line: formulas, smileys. */
const lineHeight = 48;

const isAlign = (value: string | undefined): value is Align =>
  /^(left|center|right|justify)$/.test(value ?? '');

const span = (value: string | undefined) =>
  Math.min(Math.max(Math.trunc(Number(value)) || 1, 1), 50);

const pictureOf = (attributes: Attributes, href?: string) => {
  const source = attributes.src?.trim().replace(/^\/\//, 'https://') ?? '';
  const style = readStyle(attributes.style);
  const width = readLength(style.width ?? attributes.width);
  const height = readLength(style.height ?? attributes.height);
  const isCounter = (width ?? 9) < 3 || (height ?? 9) < 3;
  return /^(https?:\/\/|data:image\/)/i.test(source) && !isCounter
    ? {uri: source, alt: attributes.alt ?? '', width, height, href}
    : undefined;
};

/** A tag that parts lines. In "a<p and b>0" there is none. */
const lineTag =
  /<(p|div|br|li|ul|ol|table|tr|td|h[1-6]|hr|pre|blockquote)(\s[^<>]*=[^<>]*|\s*\/?)>/i;
/** Whoever writes markup closes a tag or shows a picture; else "<" is a letter, as in "if a<b". */
export const hasMarkup = (html: string) => lineTag.test(html) || /<\/[a-z]|<img\s|<!/i.test(html);

/**
 * Reads a text that somebody wrote as HTML into paragraphs, pictures, lines and tables. Nothing of
 * it is ever run or loaded but its pictures. A text without markup for its lines keeps its own line
 * breaks; with `keepsLineBreaks` every text does.
 */
export const readHtml = (written: string, keepsLineBreaks = false): Block[] => {
  const html = String(written); // some servers send a text of digits as a number
  const isPlain = !lineTag.test(html);
  const result: Block[] = [];
  const writer = writeBlocks();
  writer.into(result);
  const stack: Context[] = [{look: {}, indent: 0, tableDepth: 0}];
  const top = () => stack.at(-1)!;
  const leavesSpace = (name: string, outer: Context) =>
    paragraphs.has(name) && !(outer.list && /^[uo]l$/.test(name));

  const openTable = (context: Context, attributes: Attributes) => {
    const table: Table = {rows: [], hasLines: hasBorder(attributes)};
    Object.assign(context, {table, tableDepth: context.tableDepth + 1, indent: 0, list: undefined});
    context.close = () => {
      const rows = table.rows.filter(row => row.some(cell => cell.blocks.length));
      if (context.tableDepth > deepestTable || rows.every(row => row.length < 2)) {
        writer.add(rows.flat().flatMap(cell => cell.blocks));
      } else {
        writer.add([{kind: 'table', rows, hasLines: table.hasLines}]);
      }
    };
  };

  const openCell = (context: Context, table: Table, name: string, attributes: Attributes) => {
    const cell: Cell = {
      blocks: [],
      isHeader: name === 'th',
      columns: span(attributes.colspan),
      rows: span(attributes.rowspan),
      paper: context.paper,
    };
    table.hasLines ||= hasBorder(attributes);
    if (!table.rows.length) {
      table.rows.push([]);
    }
    table.rows.at(-1)!.push(cell);
    Object.assign(context, {table: undefined, close: writer.into(cell.blocks)});
  };

  /** The elements that do more than change the look of their text. */
  const openElement = (name: string, context: Context, outer: Context, attributes: Attributes) => {
    const style = readStyle(attributes.style);
    switch (name) {
      case 'img': {
        const picture = pictureOf(attributes, context.look.href);
        if (picture?.width && picture.height && picture.height <= lineHeight) {
          writer.pictureInLine(picture, context);
        } else if (picture) {
          writer.add([{kind: 'picture', picture, align: context.align}]);
        }
        break;
      }
      case 'hr':
        writer.add([{kind: 'line'}]);
        break;
      case 'ul':
      case 'ol': {
        const kind = style['list-style-type'] ?? style['list-style'] ?? attributes.type ?? '1';
        context.list = {
          next: Math.trunc(Number(attributes.start)) || 1,
          style: name === 'ul' && kind !== 'none' ? 'disc' : kind,
        };
        context.indent = Math.min(outer.indent + 1, 6);
        break;
      }
      case 'li':
        writer.bullet(outer.list && bulletOf(outer.list));
        break;
      case 'dd':
        context.indent = Math.min(outer.indent + 1, 6);
        break;
      case 'blockquote':
        context.isQuote = true;
        break;
      case 'pre':
        context.isVerbatim = true;
        break;
      case 'sup':
      case 'sub':
        context.raised = name;
        break;
      case 'table':
        openTable(context, attributes);
        break;
      case 'tr':
        outer.table?.rows.push([]);
        break;
      case 'td':
      case 'th':
        if (outer.table) {
          openCell(context, outer.table, name, attributes);
        }
        break;
      default:
        context.heading = /^h[1-6]$/.test(name) ? Number(name[1]) : outer.heading;
    }
  };

  const parser = new Parser({
    onopentag(name, attributes: Attributes) {
      const outer = top();
      const context: Context = {...outer, close: undefined};
      stack.push(context);
      const mathName = name.replace(/^(m|mml):/, '');
      if (outer.math || mathName === 'math') {
        context.math = {name: mathName, children: []};
        outer.math?.children.push(context.math);
        return;
      }
      const style = readStyle(attributes.style);
      context.isHidden ||= silent.has(name) || style.display === 'none';
      if (context.isHidden) {
        return;
      }
      if (name === 'br') {
        writer.lineBreak(true, context.look, context);
        return;
      }
      const isBlock = paragraphs.has(name) || blocks.has(name);
      if (isBlock) {
        writer.end(leavesSpace(name, outer));
        const align = name === 'center' ? name : (style['text-align'] ?? attributes.align);
        context.align = isAlign(align) ? align : outer.align;
      }
      if (/^t[rdh]$/.test(name)) {
        context.paper = backgroundOf(attributes, style) ?? outer.paper;
      }
      context.look = lookOf(outer.look, name, attributes, isBlock, context.paper);
      openElement(name, context, outer, attributes);
    },
    onclosetag(name) {
      const context = stack.pop();
      if (context?.math && !context.isHidden) {
        if (!top().math) {
          writer.words(writeFormula(context.math), context.look, context);
        }
        return;
      }
      if (context?.isHidden || !(paragraphs.has(name) || blocks.has(name))) {
        return;
      }
      writer.end(leavesSpace(name, top()));
      if (name === 'li') {
        writer.bullet(undefined);
      }
      context?.close?.();
    },
    ontext(text) {
      const context = top();
      const {isHidden, isVerbatim, raised, look} = context;
      if (isHidden) {
        return;
      }
      if (context.math) {
        context.math.children.push(text);
        return;
      }
      if (isVerbatim) {
        writer.verbatim(text, look, context);
        return;
      }
      if (raised) {
        const isExponent = raised === 'sup' && /^[\p{L}\d ,*×+−-]+$/u.test(text);
        const figures = isExponent ? power(text.trim()) : raise(text.trim(), raised);
        writer.words(figures ?? text, figures ? look : {...look, scale: 0.75}, context);
        return;
      }
      const lines = isPlain || keepsLineBreaks ? text.split(/\r\n?|\n/) : [text];
      lines.forEach((line, at) => {
        if (at) {
          writer.lineBreak(isPlain, look, context);
        }
        writer.words(line, look, context);
      });
    },
  });
  parser.end(hasMarkup(html) ? html : html.replace(/</g, '&lt;'));
  writer.end();
  return result;
};
