import type {FileToSend} from './formFile';

export const appendFile = async (form: FormData, part: string, {uri, name, type}: FileToSend) => {
  const content = uri ? [await (await fetch(uri)).blob()] : [];
  form.append(part, new File(content, name, {type}));
};
