import {Parser} from 'htmlparser2';

import {youTubeId} from '../youTube';
import {bulletOf, numberingOf, raise, withMinus, type List} from './HtmlBodyLists';
import {power, writeFormula, type MathNode} from './HtmlBodyMath';
import {
  backgroundOf,
  hasBorder,
  lookOf,
  readLength,
  readStyle,
  safeLink,
  type Attributes,
  type Look,
} from './HtmlBodyStyle';
import {writeBlocks, type Align, type Block, type Cell, type Setting} from './HtmlBodyWriter';

type Table = {rows: Cell[][]; hasLines: boolean};

/** What an element hands down to the text and the elements in it. */
type Context = Setting & {
  /** the element's; nothing for the page itself */
  name?: string;
  look: Look;
  isHidden?: boolean;
  isVerbatim?: boolean;
  /** a line of the source is a line on the screen */
  keepsLines?: boolean;
  raised?: 'sup' | 'sub';
  /** the element of a formula */
  math?: MathNode;
  /** the frame or player that the element is part of */
  film?: {name: string; address?: string};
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
  'script style head title template noscript iframe frame frameset object embed applet svg video audio oembed canvas map select button textarea',
);
/** Of these a link stays. */
const films = names('iframe video audio oembed');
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

const sizeOf = (attributes: Attributes) => {
  const style = readStyle(attributes.style);
  const width = readLength(style.width ?? attributes.width);
  const height = readLength(style.height ?? attributes.height);
  return {width, height, isCounter: (width ?? 9) < 3 || (height ?? 9) < 3};
};

const pictureOf = (attributes: Attributes, href?: string) => {
  const source = attributes.src?.trim().replace(/^\/\//, 'https://') ?? '';
  const {width, height, isCounter} = sizeOf(attributes);
  // Without a scheme it lies on the school's server.
  return /^(https?:\/\/|data:image\/|(?![a-z][a-z\d+.-]*:)[^#])/i.test(source) && !isCounter
    ? {uri: source, alt: attributes.alt ?? '', width, height, href}
    : undefined;
};

/** What the link to a film is called, and where it leads: players for pages refuse to open by themselves. */
const filmLink = ({name, address}: {name: string; address?: string}) => {
  const href = safeLink(address);
  const film = youTubeId(href ?? '');
  return {
    text: name === 'audio' ? 'Open audio' : film || name !== 'iframe' ? 'Open video' : 'Open page',
    href: film ? `https://www.youtube.com/watch?v=${film}` : href,
  };
};

/** A tag that parts lines. In "a<p and b>0" there is none. */
const lineTag =
  /<(p|div|br|li|ul|ol|table|tr|td|h[1-6]|hr|pre|blockquote)(\s[^<>]*=[^<>]*|\s*\/?)>/i;
/**
 * Whoever writes markup closes a tag or shows a picture, or is cut off in a tag with an attribute; else "<" is
 * a letter, as in "if a<b".
 */
export const hasMarkup = (html: string) =>
  lineTag.test(html) || /<\/[a-z]|<img\s|<!|<[a-z]\w*\s+[\w-]+=["'][^<>]*$/i.test(html);
/** The text as a parser takes it. Columns and previews cut it anywhere, also inside a tag. */
export const asMarkup = (html: string) =>
  hasMarkup(html) ? html.replace(/<([a-z/!][^<>]*)?$/i, '') : html.replace(/</g, '&lt;');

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
  const stack: Context[] = [{look: {}, indent: 0, tableDepth: 0, keepsLines: keepsLineBreaks}];
  const top = () => stack.at(-1)!;
  const leavesSpace = (name: string, outer: Context) =>
    paragraphs.has(name) && !(outer.list && /^[uo]l$/.test(name));

  const openTable = (context: Context, attributes: Attributes) => {
    const table: Table = {rows: [], hasLines: hasBorder(attributes)};
    Object.assign(context, {table, tableDepth: context.tableDepth + 1, indent: 0, list: undefined});
    context.close = () => {
      // A blank row counts where a cell reaches into it from above, or from it further down.
      let reach = 0;
      const rows = table.rows.filter(row => {
        const isKept = reach > 0 || row.some(cell => cell.blocks.length || cell.rows > 1);
        reach = Math.max(reach - 1, ...row.map(cell => cell.rows - 1));
        return isKept;
      });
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
    switch (name) {
      case 'img': {
        const picture = pictureOf(attributes, context.look.href);
        if (picture?.width && picture.height && picture.height <= lineHeight) {
          writer.pictureInLine(picture, context);
        } else if (picture) {
          const {align, indent} = context;
          writer.add([{kind: 'picture', picture, align, indent}]);
        } else {
          writer.words(attributes.alt ?? '', context.look, context);
        }
        break;
      }
      case 'hr':
        writer.add([{kind: 'line'}]);
        break;
      case 'ul':
      case 'ol':
        context.list = {
          next: Math.trunc(Number(attributes.start)) || 1,
          style: numberingOf(attributes) ?? (name === 'ul' ? 'disc' : 'decimal'),
        };
        context.indent = Math.min(outer.indent + 1, 6);
        break;
      case 'li':
        writer.bullet(outer.list && bulletOf(outer.list, attributes));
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

  const write = (text: string) => {
    const context = top();
    const {isHidden, isVerbatim, keepsLines, raised, look} = context;
    if (isHidden) {
      return;
    }
    if (context.math) {
      context.math.children.push(text);
      return;
    }
    if (raised) {
      const plain = text.trim();
      const isExponent =
        raised === 'sup' &&
        /^[\p{L}\d ,*×+−]+$/u.test(withMinus(plain)) &&
        !/\p{L}{2,} \p{L}{2,}/u.test(plain); // "see note", but not "sin x"
      const figures = isExponent ? power(plain) : raise(plain, raised);
      if (figures === undefined) {
        writer.words(text, {...look, scale: 0.75}, context);
      } else {
        // Raised figures are small by themselves.
        const isSmall = look.scale && look.scale < 1;
        writer.words(
          text.replace(plain, figures),
          isSmall ? {...look, scale: undefined} : look,
          context,
        );
      }
      return;
    }
    if (isVerbatim) {
      writer.verbatim(text, look, context);
      return;
    }
    const lines = isPlain || keepsLines ? text.split(/\r\n?|\n/) : [text];
    lines.forEach((line, at) => {
      if (at) {
        writer.lineBreak(isPlain, look, context);
      }
      writer.words(line, look, context);
    });
  };

  /** The parser hands out "m&times;n" in three pieces. */
  let pieces = '';
  const writePieces = () => {
    if (pieces) {
      write(pieces);
      pieces = '';
    }
  };

  const parser = new Parser({
    onopentag(name, attributes: Attributes) {
      writePieces();
      const outer = top();
      const context: Context = {...outer, name, close: undefined};
      stack.push(context);
      const mathName = name.replace(/^(m|mml):/, '');
      if (outer.math || mathName === 'math') {
        context.math = {name: mathName, attributes, children: []};
        outer.math?.children.push(context.math);
        return;
      }
      const style = readStyle(attributes.style);
      if (context.film && name === 'source') {
        context.film.address ??= attributes.src;
      }
      const isHidden = context.isHidden || style.display === 'none';
      if (!isHidden && films.has(name) && !sizeOf(attributes).isCounter) {
        context.film = {name, address: attributes.src ?? attributes.url};
      }
      context.isHidden = isHidden || silent.has(name);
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
      const space = style['white-space'];
      if (space) {
        context.keepsLines = keepsLineBreaks || space === 'pre-line';
        context.isVerbatim = space.startsWith('pre') && space !== 'pre-line';
      }
      if (!isBlock && /^su(per|b)$/.test(style['vertical-align'] ?? '')) {
        context.raised = style['vertical-align'] === 'sub' ? 'sub' : 'sup';
      }
      openElement(name, context, outer, attributes);
    },
    onclosetag(name) {
      writePieces();
      if (top().name !== name) {
        return; // At a quote that is never closed the parser ends an element that never began.
      }
      const context = stack.pop();
      if (context?.film && !top().film) {
        const {text, href} = filmLink(context.film);
        if (href) {
          writer.end();
          writer.words(text, {...context.look, href}, context);
          writer.end();
        }
        return;
      }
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
      pieces += text;
    },
  });
  parser.end(asMarkup(html));
  writePieces();
  writer.end();
  return result;
};
