import {File, Paths} from 'expo-file-system';
import {printToFileAsync} from 'expo-print';

const a4 = {width: 595, height: 842};

/** Turns a page into a PDF file of the given name, without its ending. */
export const htmlToPdf = async (
  html: string,
  name: string,
): Promise<{filePath: string} | undefined> => {
  const made = new File((await printToFileAsync({html, ...a4})).uri);
  const named = new File(Paths.cache, `${name}.pdf`);
  await made.move(named, {overwrite: true});
  return {filePath: decodeURIComponent(named.uri.replace('file://', ''))};
};
