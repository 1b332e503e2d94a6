import {File} from 'expo-file-system';
import {PermissionsAndroid, Platform} from 'react-native';

import {forgetOpenedFiles} from './openedFiles';
import {openFile, saveToDownloads} from './transfer';

/** What lies on the phone, by its place. */
const mockStored = new Map<string, string>();

// The tests of screens reach no files.
jest.unmock('./transfer');
jest.mock('react-native-share', () => ({open: jest.fn()}));
const mockManager = jest.fn();
const mockCopy = jest.fn();
const mockFill = jest.fn();
jest.mock('react-native-blob-util', () => ({
  config: () => ({
    fetch: () =>
      Object.assign(mockManager(), {
        progress() {
          return this;
        },
      }),
  }),
  MediaCollection: {copyToMediaStore: (...all: unknown[]) => mockCopy(...all)},
  android: {addCompleteDownload: async () => null},
  fs: {
    dirs: {LegacyDownloadDir: 'downloads'},
    exists: async (path: string) => mockStored.has(path),
    unlink: async (path: string) => mockStored.delete(path),
    cp: async (from: string, to: string) => {
      mockStored.set(to, 'half');
      mockFill();
      mockStored.set(to, mockStored.get(from)!);
    },
    mv: async (from: string, to: string) => {
      mockStored.set(to, mockStored.get(from)!);
      mockStored.delete(from);
    },
  },
}));
jest.mock('expo-file-system', () => {
  const join = (parts: (string | {uri: string})[]) =>
    parts.map(part => (typeof part === 'string' ? part : part.uri)).join('/');
  class Place {
    uri: string;
    constructor(...parts: (string | {uri: string})[]) {
      this.uri = join(parts);
    }
    create() {}
    get exists() {
      return [...mockStored.keys()].some(uri => uri.startsWith(this.uri));
    }
    delete() {
      [...mockStored.keys()]
        .filter(uri => uri.startsWith(this.uri))
        .forEach(uri => mockStored.delete(uri));
    }
  }
  class StoredFile extends Place {
    static downloadFileAsync = jest.fn(async (_: string, target: StoredFile) => {
      mockStored.set(target.uri, 'whole');
    });
    async move(target: StoredFile) {
      mockStored.set(target.uri, mockStored.get(this.uri)!);
      mockStored.delete(this.uri);
    }
  }
  return {Directory: Place, File: StoredFile, Paths: {cache: 'cache', document: 'document'}};
});

it('keeps what was downloaded to an iPhone, after a broken line and after signing out', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const place = 'document/Tavlora/fees.pdf';
  const save = () => saveToDownloads('fees.pdf', 'https://school.example/fees.pdf');
  expect(await save()).toBe(place);
  jest.mocked(File.downloadFileAsync).mockRejectedValueOnce(new Error('cut'));
  await expect(save()).rejects.toThrow('cut');
  // What came too late to be opened is kept as well.
  expect(await openFile('https://school.example/map.pdf', 'map.pdf', () => false)).toEqual({
    isInDownloads: true,
  });
  forgetOpenedFiles();
  expect([...mockStored.keys()]).toEqual([place, 'document/Tavlora/map.pdf']);
  jest.restoreAllMocks();
});

it('fetches a file itself where Android’s download manager is switched off, but not what that could not get', async () => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(35);
  const save = () => saveToDownloads('bill.pdf', 'https://school.example/bill.pdf');
  mockManager.mockReturnValueOnce(Promise.reject(new Error('No download manager: Unknown URL')));
  expect(await save()).toBe('cache/opened/bill.pdf');
  expect(mockCopy.mock.calls).toEqual([
    [expect.objectContaining({name: 'bill.pdf'}), 'Download', 'cache/opened/bill.pdf'],
  ]);
  mockManager.mockReturnValueOnce(Promise.reject(new Error('Status Code = 16')));
  await expect(save()).rejects.toThrow('16');
  jest.restoreAllMocks();
});

it('leaves an earlier file among the downloads of Android 9 alone until the new one is whole', async () => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(28);
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(true);
  mockStored.clear();
  mockStored.set('downloads/bill.pdf', 'earlier');
  const save = () => saveToDownloads('bill.pdf', 'https://school.example/bill.pdf');
  const downloads = () => [...mockStored].filter(([path]) => path.startsWith('downloads/'));
  jest.mocked(File.downloadFileAsync).mockRejectedValueOnce(new Error('cut'));
  await expect(save()).rejects.toThrow('cut');
  mockFill.mockImplementationOnce(() => {
    throw new Error('The phone is full');
  });
  await expect(save()).rejects.toThrow('full');
  expect(downloads()).toEqual([['downloads/bill.pdf', 'earlier']]);
  await save();
  expect(downloads()).toEqual([['downloads/bill.pdf', 'whole']]);
  jest.restoreAllMocks();
});
