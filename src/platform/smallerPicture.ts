import {File, FileMode} from 'expo-file-system';

import {onPhone, type FileToSend} from './formFile';
import {
  headLength,
  largeFile,
  longestSide,
  quality,
  smallFormat,
  withContent,
} from './smallPicture';

const formatOf = (file: File) => {
  const opened = file.open(FileMode.ReadOnly);
  try {
    return smallFormat(opened.readBytes(headLength));
  } finally {
    opened.close();
  }
};

const shrink = async (address: string, format: 'jpeg' | 'png') => {
  const {ImageManipulator, SaveFormat} = await import('expo-image-manipulator');
  const whole = await ImageManipulator.manipulate(address).renderAsync();
  const {width, height} = whole;
  const side = width > height ? {width: longestSide} : {height: longestSide};
  const isLong = Math.max(width, height) > longestSide;
  const small = isLong
    ? await ImageManipulator.manipulate(whole).resize(side).renderAsync()
    : whole;
  try {
    const options = {compress: quality, format: SaveFormat[format === 'png' ? 'PNG' : 'JPEG']};
    return (await small.saveAsync(options)).uri;
  } finally {
    // A camera's picture takes fifty megabytes of the phone's memory.
    [whole, small].forEach(each => each.release());
  }
};

/** A large picture in a smaller file; the same record when it can't be made smaller. */
export const smallerPicture = async (file: FileToSend): Promise<FileToSend> => {
  try {
    const address = await onPhone(file.uri ?? '', file.name);
    const {size} = new File(address);
    const format = size > largeFile ? formatOf(new File(address)) : undefined;
    const small = format && (await shrink(address, format));
    return small && new File(small).size < size ? withContent(file, small, format) : file;
  } catch {
    return file;
  }
};
