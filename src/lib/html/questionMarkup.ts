import {hasMarkup} from './HtmlBodyReader';
import {readStyle} from './HtmlBodyStyle';

/** What the browser's own parser would take for a line of its own; a text without it keeps its breaks. */
const hasLines = /<(p|div|br|li|ul|ol|table|tr|td|h[1-6]|hr|blockquote)\b/i;

/** Only a tag breaks a line of HTML; `simplifyQuestionHtml` then writes these breaks as new lines. */
const onOneLine = (html: string) =>
  hasLines.test(html) && !/<pre\b|white-space:\s*pre/i.test(html)
    ? html.replace(/[ \t]*[\r\n][ \t\r\n]*/g, ' ')
    : html;

/** What a style says about the question itself. Fonts and colours are its editor's. */
const telling =
  /^(vertical-align|list-style(-type)?|white-space|text-decoration(-line)?|width|height|display)$/;

const withoutLooks = (tag: string) =>
  tag.replace(/(\s)style=("[^"]*"|'[^']*')?/gi, (_, blank: string, value = '') => {
    const rules = Object.entries(readStyle(value.slice(1, -1)))
      .filter(([name]) => telling.test(name))
      .map(rule => rule.join(':'));
    return blank + (rules.length ? `style=${value[0]}${rules.join(';')}${value[0]}` : value);
  });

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
  const told = (html ?? '').replace(/<style\b.*?<\/style>/gi, '').replace(/<[^>]*>/g, withoutLooks);
  // Among the entries of a list a paragraph would count as one of them.
  const lines = /<li\b/i.test(told)
    ? told
    : told.replace(/<p>/gi, '<li>').replace(/<\/p>/gi, '</li>');
  const simple = (
    /<span[^>]*\sstyle=/i.test(lines) ? lines : lines.replace(/<\/?span\b[^>]*>/gi, '')
  )
    .replace(/<\/?br>/gi, '\n')
    .replace(/<\/?(strong|b)>/gi, '')
    .replace(/<\/?h2>|<\/?a(\s[^>]*)?>/gi, '')
    // A run of blanks indents a program or is a gap to fill.
    .replace(/(&nbsp;|\s)+/g, blanks =>
      blanks === '&nbsp;' ? ' ' : blanks.replace(/&nbsp;/g, '\u00a0'),
    )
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
 * The HTML of a question as the screen shows it. A text without markup stands as it was written, with
 * "<" as a letter ("if b<a then a>b") and its addresses as links.
 */
export const shownQuestion = (html: string | null | undefined) => {
  const text = String(html ?? ''); // some servers send a text of digits as a number
  return hasMarkup(text)
    ? simplifyQuestionHtml(onOneLine(text))
    : text
        .replace(/</g, '&lt;')
        .replace(/\t/g, '    ')
        .replace(/ {2,}/g, blanks => `${'\u00a0'.repeat(blanks.length - 1)} `)
        .replace(address, link => `<a href="${link}">${link}</a>`);
};
