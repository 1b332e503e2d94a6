import {render, screen, userEvent} from '@testing-library/react-native';
import {Linking, Platform} from 'react-native';

import {openFile} from '@/platform/transfer';

import {isNoPage, PageOrFile} from './PageOrFile';

test.each([
  ['https://a.example/rules.pdf?v=2', true],
  ['https://a.example/fees.xlsx', true],
  ['https://a.example/names.csv', true],
  ['https://a.example/map.png', false],
  ['https://a.example/notes.txt', false],
  ['https://pdf.example', false],
])('on Android %s needs another app: %s', (address, isFile) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  expect(isNoPage(address)).toBe(isFile);
  jest.replaceProperty(Platform, 'OS', 'ios');
  expect(isNoPage(address)).toBe(false);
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
