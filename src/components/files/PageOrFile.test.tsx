import {render, screen, userEvent} from '@testing-library/react-native';
import {Linking, Platform} from 'react-native';

import {openFile} from '@/platform/transfer';

import {isNoPage, PageOrFile} from './PageOrFile';

test.each([
  ['https://a.example/rules.pdf?v=2', 'android'],
  ['https://a.example/fees.xlsx', 'android'],
  ['https://a.example/names.csv', 'android'],
  ['https://a.example/photos.zip', 'android ios'],
  ['https://a.example/play.mp4', 'ios'],
  ['https://a.example/song.mp3', 'ios'],
  ['https://a.example/map.png', ''],
  ['https://a.example/notes.txt', ''],
  ['https://pdf.example', ''],
])('%s needs another app on: %s', (address, phones) => {
  const needing = (['android', 'ios', 'web'] as const).filter(system => {
    jest.replaceProperty(Platform, 'OS', system);
    return isNoPage(address);
  });
  expect(needing.join(' ')).toBe(phones);
});

test('a document is opened under its title, or in the browser', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const address = 'https://a.example/f81d.pdf';
  render(<PageOrFile title="Fees 2026/27" address={address} />);
  await userEvent.press(screen.getByRole('button', {name: 'Open File'}));
  expect(openFile).toHaveBeenCalledWith(address, 'Fees 2026-27.pdf', expect.anything());
  const browser = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await userEvent.press(screen.getByRole('link', {name: 'Open in browser'}));
  expect(browser).toHaveBeenCalledWith(address);
});
