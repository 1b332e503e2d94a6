import {wholeAddress} from '@/lib/wholeAddress';

/**
 * Where a class is met. Teachers write its address as they have it: whole, without its beginning, or
 * within the invitation that their meeting program gives them.
 */
export const classAddress = (written = '') => {
  const text = written.trimStart();
  const [firstLine = ''] = text.split(/[\r\n]/);
  // An address may hold blanks; " Passcode: 77" is none of it.
  const beginning = firstLine.replace(/(\s+\p{L}{2,})+:.*/u, '');
  const [inside] = /https?:\/\/[^\s<>"]*[\w/=-]/i.exec(text) ?? [];
  return /^http/i.test(text) ? beginning : (inside ?? wholeAddress(beginning));
};
