import {PickCancelled} from '@/platform/pickedFile';
import {pickDocuments, pickPhotos, takePhoto} from '@/platform/pickFiles';

import {
  pickFromCamera,
  pickFromDocument,
  pickFromFrontCamera,
  pickFromGallery,
  type LocalAttachment,
} from './pickAttachments';

const file = (name?: string) => ({name, type: 'image/jpeg', size: 10, uri: `file:///${name}`});
const cancel = async () => {
  throw new PickCancelled('User cancelled image selection');
};

let list: LocalAttachment[];
const setList = jest.fn((next: LocalAttachment[]) => void (list = next));
beforeEach(() => {
  list = [];
  setList.mockClear();
});
const idsAndNames = () => list.map(({id, name}) => `${id} ${name}`);

it('adds all photos of one pick at once and numbers what has no name', async () => {
  jest.mocked(pickPhotos).mockResolvedValue([file(), file()]);
  jest.mocked(takePhoto).mockResolvedValue(file());
  await pickFromGallery(list, setList);
  expect(setList).toHaveBeenCalledTimes(1);
  await pickFromCamera(list, setList);
  expect(idsAndNames()).toEqual([
    '0 image_FromGallery0',
    '1 image_FromGallery1',
    '2 image_FromCamera2',
  ]);
});

it('never repeats an id after a removal', async () => {
  jest.mocked(pickDocuments).mockResolvedValue([file('a.pdf'), file('b.pdf'), file('c.pdf')]);
  await pickFromDocument(list, setList);
  list = list.filter(({id}) => id !== 1);
  jest.mocked(pickDocuments).mockResolvedValue([file(), file()]);
  await pickFromDocument(list, setList);
  expect(idsAndNames()).toEqual(['0 a.pdf', '2 c.pdf', '3 file_4', '4 file_4']);
});

it('fails for a closed gallery or camera and ends quietly for closed documents', async () => {
  jest.mocked(pickPhotos).mockImplementation(cancel);
  jest.mocked(takePhoto).mockImplementation(cancel);
  jest.mocked(pickDocuments).mockImplementation(cancel);
  const setOne = jest.fn();
  await expect(pickFromGallery(list, setList)).rejects.toThrow('cancelled');
  await expect(pickFromCamera(list, setList)).rejects.toThrow('cancelled');
  await expect(pickFromDocument(list, setList)).resolves.toEqual([]);
  await pickFromFrontCamera(list, setOne);
  expect(setList).not.toHaveBeenCalled();
  expect(setOne).not.toHaveBeenCalled();
});

it('hands a front photo over alone', async () => {
  jest.mocked(takePhoto).mockResolvedValue(file());
  const setOne = jest.fn();
  await pickFromFrontCamera([], setOne);
  expect(setOne).toHaveBeenCalledWith(expect.objectContaining({id: 0, name: 'image_FrontCamera1'}));
});
