import {createCipheriv, createDecipheriv, createHash} from 'node:crypto';

/** Digests and encryption as payment gateways use them. */
export const digest = (kind: 'md5' | 'sha256' | 'sha512', text: string) =>
  createHash(kind).update(text).digest('hex');

const keyOf = (key: string) => createHash('md5').update(key).digest();

export const encrypt = (text: string, key: string) => {
  const cipher = createCipheriv('aes-128-ecb', keyOf(key), null);
  return Buffer.concat([cipher.update(text, 'utf8'), cipher.final()]).toString('base64');
};

/** The text, or '' when it was encrypted with another key. */
export const decrypt = (text: string, key: string) => {
  try {
    const cipher = createDecipheriv('aes-128-ecb', keyOf(key), null);
    return Buffer.concat([cipher.update(text, 'base64'), cipher.final()]).toString();
  } catch {
    return '';
  }
};
