import {singleSpaces} from '../singleSpaces';
import {readHtml} from './HtmlBodyReader';
import type {Block} from './HtmlBodyWriter';

const textOf = (block: Block): string => {
  switch (block.kind) {
    case 'text':
      return block.runs.map(run => ('text' in run ? run.text : '')).join('');
    case 'table':
      return block.rows
        .flatMap(row => row.map(cell => cell.blocks.map(textOf).join(' ')))
        .join(' ');
    default:
      return '';
  }
};

type Html = string | number | null | undefined;

/** The words of a server's HTML text, for the few lines that a list shows of it. */
export const htmlText = (html: Html) => {
  const text = String(html ?? '');
  const words = /[<&]/.test(text) ? readHtml(text).map(textOf).join(' ') : text;
  return singleSpaces(words).trim();
};

/** The same with a line for each paragraph, for a text that the user goes on writing. */
export const htmlLines = (html: Html) =>
  readHtml(String(html ?? ''), true)
    .map(block => textOf(block).trim())
    .join('\n');

/** Many databases drop an emoji, or put question marks in its place. */
const withoutEmoji = (text: string) =>
  singleSpaces(text.replace(/[\uD800-\uDFFF\uFFFD?]/g, '')).trim();

/** Whether the server's text, with or without markup, is what the user has typed. */
export const isTextOf = (stored: string | null | undefined, typed: string) =>
  [stored ?? '', htmlText(stored)].some(text => withoutEmoji(text) === withoutEmoji(typed));
