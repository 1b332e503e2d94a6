import type {GalleryImageRecord} from '@/contract/media';

import {isNamed, isWebAddress} from './downloads/resources';
import {imageAddress, visibleAlbums, type Side} from './gallery/albums';

test.each([
  ['', 'Sports Day, March,Picnic, march, Fair, March, March, Play'],
  ['March', 'March,Picnic, March, March, Play'],
  ['May', ''],
])('Albums of "%s" stand with the newest first', (month, names) => {
  const albums = ['March, Play', 'March', 'march, Fair', 'March,Picnic', 'Sports Day'];
  const shown = visibleAlbums([...albums.map(group_name => ({group_name})), {}], month);
  expect(
    shown
      .map(({group_name}) => group_name)
      .filter(Boolean)
      .join(', '),
  ).toBe(names);
});

test.each<[Side, GalleryImageRecord, string]>([
  ['student', {image_path_url: 'https://a/1.jpg', image_path: '/2.jpg'}, 'https://a/1.jpg'],
  ['teacher', {image_path: {cloud_front_serving_url: 'https://a/3.jpg'}}, 'https://a/3.jpg'],
  ['teacher', {image_path: '/2.jpg'}, ''],
  [{domain: 'https://school'}, {image_path: 'files/2.jpg'}, 'https://school/files/2.jpg'],
  [{domain: 'https://school/'}, {image_path: '/files/2.jpg'}, 'https://school/files/2.jpg'],
  [{domain: 'https://school'}, {}, ''],
])('Each side has its own address of a photo: %j', (side, photo, address) => {
  expect(imageAddress(photo, side)).toBe(address);
});

test('Only a whole web address opens as a page', () => {
  const addresses = ['https://a.example', 'www.http.example', 'javascript:alert("http://")', ''];
  expect(addresses.map(isWebAddress)).toEqual([true, false, false, false]);
});

test('The staff search for the letters as typed', () => {
  const resource = {name: 'Exam Rules', date: '05 Mar, 2026'};
  const found = [true, false, true, true];
  expect(['Exam', 'exam', 'Mar', ''].map(text => isNamed(resource, text))).toEqual(found);
});
