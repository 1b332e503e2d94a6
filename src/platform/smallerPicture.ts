import {File, FileMode} from 'expo-file-system';

import {onPhone, type FileToSend} from './formFile';
import {headLength, smallFormat, withContent, type Smallness} from './smallPicture';

const formatOf = (file: File) => {
  const opened = file.open(FileMode.ReadOnly);
  try {
    return smallFormat(opened.readBytes(headLength));
  } finally {
    opened.close();
  }
};

const shrink = async (
  address: string,
  format: 'jpeg' | 'png',
  {shorterSide, quality}: Smallness,
) => {
  const {ImageManipulator, SaveFormat} = await import('expo-image-manipulator');
  // Each of these keeps a whole photo, some fifty megabytes, in memory until it is released.
  const held: {release: () => void}[] = [];
  const hold = <Holder extends {release: () => void}>(holder: Holder) => {
    held.push(holder);
    return holder;
  };
  try {
    const whole = hold(await hold(ImageManipulator.manipulate(address)).renderAsync());
    const {width, height} = whole;
    const side = width < height ? {width: shorterSide} : {height: shorterSide};
    const isLarge = Math.min(width, height) > shorterSide;
    const small = isLarge
      ? hold(await hold(ImageManipulator.manipulate(whole)).resize(side).renderAsync())
      : whole;
    const options = {compress: quality, format: SaveFormat[format === 'png' ? 'PNG' : 'JPEG']};
    return (await small.saveAsync(options)).uri;
  } finally {
    held.forEach(holder => holder.release());
  }
};

/** A large picture in a smaller file; the same record when it can't be made smaller. */
export const smallerPicture = async (
  file: FileToSend,
  smallness: Smallness,
): Promise<FileToSend> => {
  try {
    const address = await onPhone(file.uri ?? '', file.name);
    const {size} = new File(address);
    const format = size > smallness.largeFile ? formatOf(new File(address)) : undefined;
    const small = format && (await shrink(address, format, smallness));
    return small && new File(small).size < size ? withContent(file, small, format) : file;
  } catch {
    return file;
  }
};
