/**
 * Everything that a folder, the download manager or a memory card reads as more than a name, and
 * the signs that turn letters around: they show "photo<turn>gnp.apk" as "photokpa.png".
 */
const unsafe = /[\u0000-\u001f\u007f\u202a-\u202e\u2066-\u2069/\\<>:"|?*%#]/g;
const halfCharacter = /^[\ud800-\udfff]$/;
/** File systems end at 255 bytes, and a letter can take three. */
const longest = 80;

/** No address may hold square brackets, and a file is opened by its address. */
const roundBrackets = (name: string) => name.replace(/\[/g, '(').replace(/\]/g, ')');

const cleaned = (name: string) => {
  const plain = roundBrackets(name).replace(unsafe, '-').trim();
  const [, stem = '', ending = ''] = /^(.*?)(\.[^. ]{1,10})?$/.exec(plain) ?? [];
  const characters = Array.from(stem).filter(character => !halfCharacter.test(character));
  const safe = characters.slice(0, longest).join('').trim() + ending;
  return /^\.*$/.test(safe) ? 'untitled' : safe;
};

/** A server's or a picker's file name: a folder before the name does not count. */
export const safeFileName = (name: string | null | undefined) =>
  cleaned(name?.split(/[/\\]/).pop() ?? '');

/** A file named after a title, where "/" and the like are part of the words. */
export const fileNameOfTitle = (title: string | null | undefined) => cleaned(title ?? '');
