/**
 * Whether a text is a web address: scheme, user, host, port, path, query and fragment, all but the
 * host optional. Each part is cut out at the sign that ends it and then read once, so a long text
 * costs no more than its length.
 */
const letter = 'a-z\\u00a0-\\ud7ff\\uf900-\\ufdcf\\ufdf0-\\uffef';
const plain = `${letter}\\d\\-._~`;
const madeOf = (more: string) =>
  new RegExp(`^(?:[${plain}!$&'()*+,;=:${more}]|%[\\da-f]{2})*$`, 'i');

const userCharacters = madeOf('');
const pathCharacters = madeOf('@/');
const queryCharacters = madeOf('@/?\\ue000-\\uf8ff');
const fragmentCharacters = madeOf('@/?');

const number = '(?:25[0-5]|2[0-4]\\d|1\\d\\d|[1-9]?\\d)';
const fourNumbers = new RegExp(`^${number}(?:\\.${number}){3}$`);
const hostCharacters = new RegExp(`^[${letter}\\d][${plain}]*[${letter}]\\.?$`, 'i');
const labelThenTop = new RegExp(`[${letter}\\d]\\.[${letter}]`, 'i');

const isHost = (host: string) =>
  fourNumbers.test(host) || (hostCharacters.test(host) && labelThenTop.test(host));

export const isAddress = (text: string) => {
  const [, authority = '', path = '/', query = '', fragment = ''] =
    /^(?:(?:https?|ftp):\/\/)?([^/?#]*)(\/[^?#]*)?(\?[^#]*)?(#[^]*)?$/i.exec(text) ?? [];
  const at = authority.indexOf('@');
  const [host = '', port = '', ...rest] = authority.slice(at + 1).split(':');
  return (
    userCharacters.test(authority.slice(0, Math.max(at, 0))) &&
    (isHost(host) || (at < 0 && isHost(host.replace(/^www\./i, '')))) &&
    rest.length === 0 &&
    /^\d*$/.test(port) &&
    !path.startsWith('//') &&
    pathCharacters.test(path) &&
    queryCharacters.test(query.slice(1)) &&
    fragmentCharacters.test(fragment.slice(1))
  );
};
