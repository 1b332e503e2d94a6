import {UnreadableFile} from '@/lib/unreadableFile';

import type {FileToSend} from './formFile';

export const isThere = async (uri: string) => (await fetch(uri)).ok;

const contentOf = async (uri: string, name: string) => {
  const reply = await fetch(uri).catch(() => undefined);
  // What stands at the address of a missing file is a page that says so.
  return reply?.ok ? reply.blob() : Promise.reject(new UnreadableFile(name));
};

export const appendFile = async (form: FormData, part: string, {uri, name, type}: FileToSend) => {
  const content = uri ? [await contentOf(uri, name)] : [];
  form.append(part, new File(content, name, {type}));
};
