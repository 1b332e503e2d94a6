import {hasMarkup} from './HtmlBodyReader';

/** What the browser's own parser would take for a line of its own; a text without it keeps its breaks. */
const hasLines = /<(p|div|br|li|ul|ol|table|tr|td|h[1-6]|hr|blockquote)\b/i;

/** Only a tag breaks a line of HTML; `simplifyQuestionHtml` then writes these breaks as new lines. */
const onOneLine = (html: string) =>
  hasLines.test(html) && !/<pre\b/i.test(html) ? html.replace(/\s*[\r\n]+\s*/g, ' ') : html;

const address = /\bhttps?:\/\/[^\s<]+/gi;

/** Calls `change` for every stretch of text that stands outside of tags. */
const inTexts = (html: string, change: (text: string) => string) =>
  html.replace(/(<[^>]*>)|([^<]+)/g, (whole, tag: string | undefined) =>
    tag === undefined ? change(whole) : tag,
  );

/**
 * Rids the HTML of a question or an option of what its editor left in it, and puts the addresses of
 * its text as links at its end. Line breaks become new lines.
 */
export const simplifyQuestionHtml = (html: string | null | undefined) => {
  const simple = (html ?? '')
    .replace(/<style\b.*?<\/style>/gi, '')
    .replace(/<p>/gi, '<li>')
    .replace(/<\/p>/gi, '</li>')
    .replace(/<\/?br>/gi, '\n')
    .replace(/<\/?(strong|b)>/gi, '')
    .replace(/<[^>]*>/g, tag => tag.replace(/style[^>]/gi, ''))
    // An annotation is the hidden source of a formula: without its tag it would show.
    .replace(/<\/?h2>|<span[^>]*>|<\/span>|<a(?!nnotation)[^>]*>|<\/a>/gi, '')
    .replace(/&nbsp;/g, ' ')
    .replace(/font-family:/g, '')
    .trim();
  const found: string[] = [];
  const rest = inTexts(simple, text =>
    text.replace(address, link => {
      found.push(link);
      return '';
    }),
  );
  return rest + found.map(link => `<br><a href="${link}">${link}</a></br>`).join('');
};

/**
 * The HTML of a question as the screen draws it. A text without markup stands as it was written, with
 * "<" as a letter ("if b<a then a>b") and its addresses as links.
 */
export const drawnQuestion = (html: string | null | undefined) => {
  const text = String(html ?? ''); // some servers send a text of digits as a number
  return hasMarkup(text)
    ? simplifyQuestionHtml(onOneLine(text))
    : text.replace(/</g, '&lt;').replace(address, link => `<a href="${link}">${link}</a>`);
};
