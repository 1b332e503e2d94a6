import {isAlbumOf} from './isAlbumOf';

it.each([
  ['December, Trip &amp; fair', '1798_IMG_7.jpg', true],
  ['December, trip  fair?', 'IMG_7.png', true],
  ['December, Picnic', 'IMG_7.png', false],
  ['December, Trip & fair 🎉', 'IMG_8.png', false],
])('the album "%s" with %s is what was sent: %s', (group_name, image_name, isIt) => {
  const sent = {title: 'Trip & fair 🎉', photos: [{name: 'IMG_7.png'}]};
  expect(isAlbumOf({group_name, images: [{image_name}]}, sent)).toBe(isIt);
});
