import {md5 as digestMd5} from '@noble/hashes/legacy.js';
import {sha256 as digest256, sha512 as digest512} from '@noble/hashes/sha2.js';
import {bytesToHex, utf8ToBytes} from '@noble/hashes/utils.js';

import type {Amount} from '@/contract/fees';
import {numberOf} from '@/lib/numberOf';

import {textOf} from './payment';

export type Field = readonly [name: string, value: unknown];

/** A form as it is posted: every name and value percent-encoded, in this order. */
export const formBody = (fields: readonly Field[]) =>
  fields
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(textOf(value))}`)
    .join('&');

export const md5 = (text: string) => bytesToHex(digestMd5(utf8ToBytes(text)));
export const sha256 = (text: string) => bytesToHex(digest256(utf8ToBytes(text)));
export const sha512 = (text: string) => bytesToHex(digest512(utf8ToBytes(text)));

/** "150.00" */
export const twoDecimals = (amount?: Amount) => numberOf(amount).toFixed(2);
/** "150.0"; paise are never rounded away. */
export const oneDecimal = (amount?: Amount) => twoDecimals(amount).replace(/0$/, '');
export const paise = (amount?: Amount) => Math.round(numberOf(amount) * 100);

/** The first and the second word of a name. */
export const wordsOf = (name: string) => {
  const [first = '', second = ''] = name.split(' ');
  return {first, second};
};

/** What the payer typed must not add fields to a text whose fields are joined by these signs. */
export const withoutSigns = (typed: string) => typed.replace(/[&=|]/g, ' ');

/**
 * Puts values into the school's template in place of "vorn:" and a name. `firstOnly` fills each name
 * once, as one of the gateways expects it.
 */
export const fillPlaceholders = (
  template: string,
  values: Record<string, string>,
  {firstOnly = false} = {},
) => {
  const filled = new Set<string>();
  const names = new RegExp(`vorn:(${Object.keys(values).join('|')})`, 'g');
  return template.replace(names, (slot, name: string) => {
    if (firstOnly && filled.has(name)) {
      return slot;
    }
    filled.add(name);
    return values[name] ?? '';
  });
};
