import {uploadRecord} from './myStudentService';

test('A photo travels under a name, though phones give it none', () => {
  const photo = {name: undefined, type: 'image/jpeg', size: 9, uri: 'file:///cut.jpg', modified: 7};
  expect(uploadRecord(photo)).toEqual({
    id: 7,
    name: 'file_7',
    type: 'image/jpeg',
    size: 9,
    uri: 'file:///cut.jpg',
  });
});
