import {escapeHtml} from '../escapeHtml';
import {asMarkup} from './HtmlBodyReader';

const row = 'display: flex; align-items: center';

export const smallPicture = (address: string | null | undefined) =>
  address
    ? `<img src="${escapeHtml(address)}" style="width: 50px; height: 50px; border-radius: 10px">`
    : '';

export const authorBlock = (name: string, photo: string | null | undefined) => `
<div>
  <p style="font-size: 22px">Created By:</p>
  <div style="${row}; margin-top: 10px">
    ${smallPicture(photo)}
    <p style="margin-left: 20px">${escapeHtml(name)}</p>
  </div>
</div>`;

const partsLines = /<(p|div|br|li|tr|h\d|pre)\b/i;

/** As on the screen: without markup "<" is a letter, and a text that no tag parts keeps its own lines. */
const written = (body: string) => {
  const html = asMarkup(body);
  return `<main${partsLines.test(html) ? '' : ' style="white-space: pre-line"'}>${html}</main>`;
};

type Notice = {
  title?: string;
  /** what stands in the line under the title */
  facts: (string | undefined)[];
  /** the only part that is HTML already */
  body?: string;
};

/** The page that becomes the shared PDF of a notice. `foot` is made by one of the functions above. */
export const noticePdf = ({title, facts, body = ''}: Notice, foot: string) => `
<h2 style="font-size: 28px">${escapeHtml(title)}</h2>
<br>
<div style="${row}; gap: 20px">
  ${facts.map(fact => `<p style="font-size: 24px">${escapeHtml(fact)}</p>`).join('')}
</div>
${written(body)}
<br>
${foot}`;
