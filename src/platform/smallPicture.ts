import type {FileToSend} from './formFile';

/** What pictures become: files of up to `largeFile` bytes stay as they are. */
export type Smallness = {largeFile: number; shorterSide: number; quality: number};

/**
 * Ever smaller, by the shorter side: the text of a long screenshot stays readable. The last two are for PNG,
 * which only fewer points make smaller: a photo has got below their `largeFile` before.
 */
export const steps: readonly Smallness[] = [
  {largeFile: 500_000, shorterSide: 1500, quality: 0.8},
  {largeFile: 150_000, shorterSide: 1050, quality: 0.6},
  {largeFile: 500_000, shorterSide: 630, quality: 0.6},
  {largeFile: 500_000, shorterSide: 400, quality: 0.6},
];

/** So many first bytes tell what a file is, whatever its name says. */
export const headLength = 32;

type Format = 'jpeg' | 'png';

/** What a picture is saved as when it is made smaller: PNG if it may be transparent. Others stay. */
export const smallFormat = (head: Uint8Array): Format | undefined => {
  const text = String.fromCharCode(...head.subarray(0, headLength));
  if (text.startsWith('\x89PNG')) {
    // Greys and colours without transparency.
    return /[\x00\x02]/.test(text[25] ?? '') ? 'jpeg' : 'png';
  }
  return /^\xff\xd8\xff|^RIFF.{4}WEBPVP8 |^.{4}ftyp(hei|mif1)/s.test(text) ? 'jpeg' : undefined;
};

/** The file with its new content; its name ends as the content is. */
export const withContent = (file: FileToSend, uri: string, format: Format): FileToSend => ({
  uri,
  type: `image/${format}`,
  name: format === 'jpeg' ? file.name.replace(/\.(png|webp|hei[cf])$/i, '.jpg') : file.name,
});
