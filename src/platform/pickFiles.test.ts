/*
 * Runs `pickPhotos` over a mocked gallery and cropper, to show that a cut that fails or is
 * cancelled costs no photo and leaves the order as picked.
 */
import {openCropper, openPicker} from 'react-native-image-crop-picker';

import {pickPhotos} from './pickFiles';

// The tests of screens open no gallery.
jest.unmock('./pickFiles');
jest.mock('react-native-image-crop-picker', () => ({
  openPicker: jest.fn(),
  openCropper: jest.fn(),
}));

it('keeps a photo whole that can’t be cut or shall not be, beside those that were', async () => {
  const photo = (path: string) => ({path, mime: 'image/jpeg', size: 9}) as never;
  jest.mocked(openPicker).mockResolvedValue(['/a', '/b', '/c'].map(photo) as never);
  jest
    .mocked(openCropper)
    .mockRejectedValueOnce(Object.assign(new Error(), {code: 'E_CROPPER_IMAGE_NOT_FOUND'}))
    .mockResolvedValueOnce(photo('/b-cut'))
    .mockRejectedValueOnce(Object.assign(new Error(), {code: 'E_PICKER_CANCELLED'}));
  const uris = (await pickPhotos()).map(({uri}) => uri);
  expect(uris).toEqual(['file:///a', 'file:///b-cut', 'file:///c']);
});
