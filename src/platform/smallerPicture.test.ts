import {smallerPicture} from './smallerPicture';
import {steps} from './smallPicture';

let mockHead = '';
jest.unmock('@/platform/formFile');
jest.mock('expo-file-system', () => ({
  FileMode: {},
  File: function (this: object, address: string) {
    Object.assign(this, {
      exists: true,
      size: address === 'file:///small' ? 100 : 900_000,
      open: () => ({readBytes: () => Buffer.from(mockHead, 'latin1'), close: () => undefined}),
    });
  },
}));
jest.mock('expo-image-manipulator', () => {
  const held = new Set();
  const hold = <Holder extends object>(holder: Holder) => {
    const all = {...holder, release: () => held.delete(all)};
    held.add(all);
    return all;
  };
  const picture = (width: number, height: number) =>
    hold({
      width,
      height,
      saveAsync: async ({format}: {format: string}) => {
        saved.push([format, width, height]);
        return {uri: 'file:///small'};
      },
    });
  const saved: unknown[] = [];
  return {
    saved,
    held,
    SaveFormat: {PNG: 'png', JPEG: 'jpeg'},
    ImageManipulator: {
      manipulate: () => {
        let size: [number, number] = [3000, 4000];
        const context = hold({
          renderAsync: async () => picture(...size),
          resize: ({width}: {width: number}) => {
            size = [width, (width * 4) / 3];
            return context;
          },
        });
        return context;
      },
    },
  };
});

const png = (colours: string) => `\x89PNG\r\n\x1a\n\0\0\0\rIHDR\0\0\x10\0\0\0\x10\0\x08${colours}`;

test.each([
  ['a photo', '\xff\xd8\xff\xe1', 'क 1.jpg', 'क 1.jpg', 'image/jpeg'],
  ['a photo without an ending', '\xff\xd8\xff\xe1', 'image_1', 'image_1', 'image/jpeg'],
  ['a picture without transparency', png('\x02'), 'a.png', 'a.jpg', 'image/jpeg'],
  ['one through which something may shine', png('\x06'), 'a.png', 'a.png', 'image/png'],
  ["an iPhone's photo", '\0\0\0\x18ftypheic', 'IMG.HEIC', 'IMG.jpg', 'image/jpeg'],
])('%s goes smaller, and its name and type say what it is', async (_, head, name, now, type) => {
  mockHead = head;
  const small = await smallerPicture({uri: 'file:///1', name, type: 'image/any'}, steps[0]!);
  expect(small).toEqual({uri: 'file:///small', name: now, type});
  const {saved, held} = jest.requireMock<{saved: unknown[]; held: Set<object>}>(
    'expo-image-manipulator',
  );
  expect(saved.pop()).toEqual([type.slice(6), 1500, 2000]);
  expect(held.size).toBe(0);
});

test.each([
  ['a document', 'file:///1', '%PDF-1.7'],
  ['a moving picture', 'file:///1', 'GIF89a'],
  ['a small photo', 'file:///small', '\xff\xd8\xff\xe1'],
])('%s stays as it is', async (_, uri, head) => {
  mockHead = head;
  const file = {uri, name: 'a.jpg', type: 'image/jpeg'};
  expect(await smallerPicture(file, steps[1]!)).toBe(file);
});
