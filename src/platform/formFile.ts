/** A file of the phone as it goes into a form: its address, its name and its MIME type. */
export type FileToSend = {uri: string; name: string; type: string};

/** The phone's network layer reads the file itself when the form is sent. */
export const appendFile = async (form: FormData, part: string, {uri, name, type}: FileToSend) =>
  form.append(part, {uri, name, type} as unknown as Blob);
