import {wholeAddress} from '@/components/text/wholeAddress';

/**
 * Where a class is met. Teachers write its address as they have it: whole, without its beginning, or
 * within the invitation that their meeting program gives them.
 */
export const classAddress = (written: string | undefined) => {
  const text = String(written ?? '').trimStart();
  const [inside] = /https?:\/\/[^\s<>"]*[^\s<>"'.,;:!?)\]]/i.exec(text) ?? [];
  return /^http/i.test(text) ? text : (inside ?? wholeAddress(text));
};
