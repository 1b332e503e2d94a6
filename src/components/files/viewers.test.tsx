import {act, render, screen, userEvent} from '@testing-library/react-native';
import {Image} from 'expo-image';
import type {ReactElement} from 'react';
import {Linking} from 'react-native';
import {Provider} from 'react-redux';

import {openFile, saveToDownloads} from '@/platform/transfer';
import {useVideo} from '@/platform/video';
import {store} from '@/Store/store';

import {AttachmentListModal} from './AttachmentListModal';
import {PickedFiles} from './PickedFiles';
import {StoredFiles} from './StoredFiles';

const file = (filename: string, content_type?: string) => ({
  filename,
  servingUrl: `https://school.example/${filename}`,
  content_type,
});

const show = (content: ReactElement) => render(<Provider store={store}>{content}</Provider>);

it('opens a stored file as its type asks', async () => {
  show(
    <StoredFiles files={JSON.stringify([file('map.png'), file('marks.pdf'), file('poem.mp3')])} />,
  );
  await userEvent.press(screen.getByRole('button', {name: 'marks.pdf'}));
  expect(openFile).toHaveBeenCalledWith(
    'https://school.example/marks.pdf',
    'marks.pdf',
    expect.anything(),
  );
  await userEvent.press(screen.getByRole('button', {name: 'map.png'}));
  await userEvent.press(screen.getByRole('button', {name: 'Close'}));
  await userEvent.press(screen.getByRole('button', {name: 'poem.mp3'}));
  expect(await screen.findByRole('button', {name: 'Play'})).toBeTruthy();
});

it('shows and plays by https what is stored under an http address', async () => {
  const files = [file('map.png'), file('play.mp4')].map(stored => ({
    ...stored,
    servingUrl: stored.servingUrl.replace('https', 'http'),
  }));
  show(<StoredFiles files={files} />);
  const sources = screen.UNSAFE_getAllByType(Image).map(({props}) => props.source as unknown);
  expect(sources).toContain('https://school.example/map.png');
  await userEvent.press(screen.getByRole('button', {name: 'play.mp4'}));
  expect(useVideo).toHaveBeenLastCalledWith('https://school.example/play.mp4');
});

it('leaves a stored document without an ending to the browser, a picked one to the phone', async () => {
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const picked = {name: 'Answers', uri: 'content://documents/7', type: 'application/pdf', size: 9};
  const stored = {...file('Chapter 4.5'), servingUrl: 'https://school.example/f81d'};
  show(<PickedFiles files={[stored, picked]} setFiles={jest.fn()} />);
  await userEvent.press(screen.getByRole('button', {name: 'Chapter 4.5'}));
  expect(opened).toHaveBeenLastCalledWith('https://school.example/f81d');
  await userEvent.press(screen.getByRole('button', {name: 'Answers'}));
  expect(openFile).toHaveBeenLastCalledWith(picked.uri, 'Answers', expect.anything());
  expect(opened).toHaveBeenCalledTimes(1);
});

it('downloads and opens from the list, and tells of a failure', async () => {
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const data = [file('report.pdf'), file('report.final.pdf')];
  show(<AttachmentListModal isModalVisible toggleModal={jest.fn()} data={data} />);
  expect(screen.getByText('2 Attachments')).toBeTruthy();
  await userEvent.press(screen.getByRole('button', {name: 'Download report.pdf'}));
  expect(openFile).toHaveBeenLastCalledWith(
    'file:///downloads/report.pdf',
    'report.pdf',
    expect.anything(),
  );
  await userEvent.press(screen.getByRole('button', {name: 'Download report.final.pdf'}));
  expect(opened).toHaveBeenCalledWith('https://school.example/report.final.pdf');

  let refuse = (_: Error) => {};
  const saving = new Promise<never>((_, reject) => (refuse = reject));
  jest.mocked(saveToDownloads).mockReturnValueOnce(saving);
  await userEvent.press(screen.getByRole('button', {name: 'Download report.pdf'}));
  expect(screen.getByText('Downloading...')).toBeTruthy();
  await act(async () => refuse(new Error('refused')));
  await userEvent.press(await screen.findByText(/^Something went wrong/));
  expect(screen.queryByText('Downloading...')).toBeNull();
  expect(store.getState().circulars.isFileDownloading).toBe(false);
});
