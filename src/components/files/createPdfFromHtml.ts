import {showDialog} from '@/platform/alert';
import {debugLog} from '@/platform/debugLog';
import {htmlToPdf} from '@/platform/print';

import {fileNameOfTitle} from './safeFileName';

/** The texts in a page come from many people: none of their scripts runs while it is drawn. */
const noScripts = `<meta http-equiv="Content-Security-Policy" content="script-src 'none'">`;
/** The page's own styles come later and win. */
const paper = '<style>body{margin:32px;font-family:sans-serif}img,table{max-width:100%}</style>';

const printable = (html: string) =>
  html.replace(/^(\s*<!doctype[^>]*>)?/i, start => start + noScripts + paper);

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
