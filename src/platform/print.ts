import {File, Paths} from 'expo-file-system';
import {printToFileAsync} from 'expo-print';

const a4 = {width: 595, height: 842};

/** For the page, and for each of its pictures, in ms: large photos come in slowly. */
const pictureTimeout = 30_000;

/** `expo-print` waits for ever for a picture that never arrives. What it makes after all is left alone. */
const printInTime = async (html: string) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<never>((_, reject) => {
    const giveUp = () => reject(new Error('A picture of the page does not arrive'));
    timer = setTimeout(giveUp, pictureTimeout * html.split(/<img\b/i).length);
  });
  try {
    return await Promise.race([printToFileAsync({html, ...a4}), limit]);
  } finally {
    clearTimeout(timer);
  }
};

/** Turns a page into a PDF file of the given name, without its ending. */
export const htmlToPdf = async (
  html: string,
  name: string,
): Promise<{filePath: string} | undefined> => {
  const made = new File((await printInTime(html)).uri);
  const named = new File(Paths.cache, `${name}.pdf`);
  await made.move(named, {overwrite: true});
  return {filePath: decodeURIComponent(named.uri.replace('file://', ''))};
};
