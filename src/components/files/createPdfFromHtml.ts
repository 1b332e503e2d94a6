import {schoolAddress} from '@/components/text/schoolAddress';
import {escapeHtml} from '@/lib/escapeHtml';
import {overHttps} from '@/lib/requestAddress';
import {fileNameOfTitle} from '@/lib/safeFileName';
import {showDialog} from '@/platform/alert';
import {debugLog} from '@/platform/debugLog';
import {htmlToPdf} from '@/platform/print';

/** The texts in a page come from many people: none of their scripts runs while it is rendered. */
const noScripts = `<meta http-equiv="Content-Security-Policy" content="script-src 'none'">`;
/** Whatever has more than eight columns. */
const wide = 'main :has(>tr>:nth-child(9))';
/**
 * The page's own styles come later and win, but nothing leaves the paper: tables wrap their words, wide ones
 * in smaller letters, and pictures that don't fit keep their shape.
 */
const paper = `<style>
body{margin:32px;font-family:sans-serif}
img,table{max-width:100%}
main img[width],main img[style*=width]{height:auto!important}
main table{table-layout:auto!important}
main td,main th,main td *,main th *{white-space:normal!important}
${wide} :not(img){width:auto!important;padding:0!important;font-size:max(7px,1.1vw)!important;overflow-wrap:anywhere}
${wide}>tr>*{min-width:3.7em!important;padding:1px!important}
</style>`;

/** Pictures whose address names no server lie on the school's own. */
const base = () => `<base href="${escapeHtml(schoolAddress('/'))}">`;

const printable = (html: string) =>
  html
    .replace(
      /(\ssrc=["']?)(http:[^\s"'>]+)/gi,
      (_, before: string, address: string) => before + overHttps(address),
    )
    .replace(/^(\s*<!doctype[^>]*>)?/i, start => start + noScripts + base() + paper);

/** Resolves with the new file, or with nothing when it failed or when the browser keeps it to itself. */
export const createPdfFromHtml = async (html: string, name: string) => {
  try {
    return await htmlToPdf(printable(html), fileNameOfTitle(name.slice(0, 20)));
  } catch (error) {
    debugLog('createPdfFromHtml', error);
    showDialog({message: 'The PDF could not be made. Please try again.'});
    return undefined;
  }
};
