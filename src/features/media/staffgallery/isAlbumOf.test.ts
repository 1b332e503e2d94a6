import {isAlbumOf} from './isAlbumOf';

it.each([
  ['December, Trip &amp; fair', '1798_IMG_7.jpg', true],
  ['December, trip  fair?', 'IMG_7.png', true],
  ['December, Picnic', 'IMG_7.png', false],
  ['December, Trip & fair 🎉', 'IMG_8.png', false],
  ['December, 2026', 'IMG_7.png', true, 'Trip & fair'],
])('the album "%s" with %s is what was sent: %s', (group_name, image_name, isIt, title = '') => {
  const sent = {title: 'Trip & fair 🎉', photos: [{name: 'IMG_7.png'}]};
  expect(isAlbumOf({group_name, images: [{image_name, image_title: title}]}, sent)).toBe(isIt);
});
