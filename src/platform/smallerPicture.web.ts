import type {FileToSend} from './formFile';
import {headLength, smallFormat, withContent, type Smallness} from './smallPicture';

const shrink = async (content: Blob, type: string, {shorterSide, quality}: Smallness) => {
  const whole = await createImageBitmap(content);
  const scale = Math.min(1, shorterSide / Math.min(whole.width, whole.height));
  const canvas = new OffscreenCanvas(
    Math.round(whole.width * scale),
    Math.round(whole.height * scale),
  );
  const brush = canvas.getContext('2d')!;
  brush.imageSmoothingQuality = 'high';
  brush.drawImage(whole, 0, 0, canvas.width, canvas.height);
  whole.close();
  return canvas.convertToBlob({type, quality});
};

export const smallerPicture = async (
  file: FileToSend,
  smallness: Smallness,
): Promise<FileToSend> => {
  try {
    const content = await (await fetch(file.uri!)).blob();
    const head = new Uint8Array(await content.slice(0, headLength).arrayBuffer());
    const format = content.size > smallness.largeFile ? smallFormat(head) : undefined;
    const small = format && (await shrink(content, `image/${format}`, smallness));
    return small && small.size < content.size
      ? withContent(file, URL.createObjectURL(small), format)
      : file;
  } catch {
    return file;
  }
};
