import {Colors} from '@/styling/variables';

/** Money that is due is red, paid money green, everything else as the text. */
export const tones = {due: Colors.errorText, paid: '#1E7D22', plain: Colors.text} as const;
export type Tone = keyof typeof tones;

/** An amount as the server wrote it, on one line with its rupee sign, which may stand alone. */
export const rupees = (amount: number | string | null | undefined) =>
  `₹\u00a0${Number.isNaN(amount) ? '' : (amount ?? '')}`;
