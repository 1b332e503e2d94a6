import {appendFile} from './formFile';

jest.unmock('@/platform/formFile');
jest.mock('expo-file-system', () => ({
  File: function (this: object, address: string) {
    Object.assign(this, {exists: !address.endsWith('/404')});
  },
}));
jest.mock('./transfer', () => ({
  fetchFile: async (name: string, url: string) =>
    url.endsWith('/404') ? Promise.reject(new Error('404')) : `file:///opened/${name}`,
}));

test('a file keeps its name in the form that a phone sends', async () => {
  const {default: PhoneForm} = jest.requireActual('react-native/Libraries/Network/FormData');
  const form = new PhoneForm();
  form.append('title', 'Sick note');
  await appendFile(form, 'file[]', {uri: 'file:///1', name: 'गृहकार्य 1.pdf', type: 'text/pdf'});
  await appendFile(form, 'file[]', {uri: 'file:///2', name: 'a "b".txt', type: 'text/plain'});
  await appendFile(form, 'file[]', {uri: 'file:///3', name: 'image_1'});
  await appendFile(form, 'file', {name: 'Upload file'});
  expect(
    form.getParts().map(({headers}: {headers: object}) => Object.values(headers).join()),
  ).toEqual([
    'form-data; name="title"',
    'form-data; name="file[]"; filename="गृहकार्य 1.pdf",text/pdf',
    'form-data; name="file[]"; filename="a %22b%22.txt",text/plain',
    'form-data; name="file[]"; filename="image_1",application/octet-stream',
    'form-data; name="file"; filename="Upload file"',
  ]);
  // The phone takes a part with a text for one without a file to read.
  expect(form.getParts().at(-1)).toMatchObject({string: ''});
  expect(form.getParts().at(-1)).not.toHaveProperty('uri');
});

test('a file that the school keeps is fetched before it is sent, and any that is gone is named', async () => {
  const {default: PhoneForm} = jest.requireActual('react-native/Libraries/Network/FormData');
  const form = new PhoneForm();
  const stored = {uri: 'https://school.example/1', name: 'photo.jpg', type: 'image/jpeg'};
  await appendFile(form, 'files', stored);
  await appendFile(form, 'files', {...stored, uri: 'https://school.example/2'});
  const [first, second] = form.getParts().map(({uri}: {uri: string}) => uri);
  expect(first).toMatch(/^file:/);
  expect(second).not.toBe(first);
  for (const uri of ['https://school.example/404', 'file:///cache/404']) {
    const gone = appendFile(form, 'files', {...stored, uri});
    await expect(gone).rejects.toMatchObject({file: 'photo.jpg'});
  }
});
