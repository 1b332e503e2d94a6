import {showDialog} from '@/platform/alert';
import {htmlToPdf} from '@/platform/print';
import {openShareSheet} from '@/platform/share';
import {store} from '@/Store/store';

import {shareAsPdf} from './shareAsPdf';

jest.mock('@/platform/alert', () => ({showDialog: jest.fn()}));
jest.mock('@/platform/permissions', () => ({askForStorage: async () => true}));

const isBusy = () => store.getState().circulars.isShareDownloading;

it('shares a page under the start of its title, with its pictures and no script allowed in it', async () => {
  const html = '<!DOCTYPE html><h2>Sports day</h2><img src="http://school.example/a.png">';
  await shareAsPdf(html, 'Sports day 12/05 for classes 1 to 5', 'Shared Circular');
  expect(htmlToPdf).toHaveBeenCalledWith(
    expect.stringMatching(
      /^<!DOCTYPE html><meta [^>]+script-src 'none'">.*<h2>Sports day<\/h2><img src="https:[^"]+">$/s,
    ),
    'Sports day 12-05 for',
  );
  expect(openShareSheet).toHaveBeenCalledWith({
    title: 'Share Circular',
    subject: 'SHARE',
    message: 'Shared Circular',
    url: 'file:///cache/Sports day 12-05 for.pdf',
    type: 'application/pdf',
  });
  expect(isBusy()).toBe(false);
});

it('says that a PDF failed, shares nothing and ends the busy state', async () => {
  jest.mocked(openShareSheet).mockClear();
  jest.mocked(htmlToPdf).mockImplementation(async () => {
    expect(isBusy()).toBe(true);
    throw new Error('No room left');
  });
  await shareAsPdf('<p>News</p>', 'News', 'Shared News');
  expect(showDialog).toHaveBeenCalledWith({message: expect.stringContaining('could not be made')});
  expect(openShareSheet).not.toHaveBeenCalled();
  expect(isBusy()).toBe(false);
});
