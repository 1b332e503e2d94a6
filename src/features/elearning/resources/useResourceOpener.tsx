import {useState} from 'react';

import {useFileViewer} from '@/components/files/useFileViewer';
import type {NamedResource, ResourceKind} from '@/contract/elearning';
import {readStoredFiles} from '@/lib/readStoredFiles';
import {wholeAddress} from '@/lib/wholeAddress';
import {showDialog} from '@/platform/alert';
import {openAddress} from '@/platform/openAddress';
import {showToast} from '@/platform/toast';

type OpenFile = ReturnType<typeof useFileViewer>['openFile'];
type Opens = Record<ResourceKind, (one: NamedResource, openFile: OpenFile) => Promise<void>>;

const say = (text: string) => void showToast({kind: 'danger', text});

const openLink = async (written: string | undefined, sayMissing: () => unknown) => {
  const address = wholeAddress(written);
  if (!address) {
    await sayMissing();
  } else if (!(await openAddress(address))) {
    say('No app on this phone can open this address.');
  }
};

/** The file of a document or sound; without one the teacher has given its address alone. */
const openStored = async (
  {type, name, url, document_path, audio_file_path}: NamedResource,
  openFile: OpenFile,
  sayMissing: () => unknown,
) => {
  const isSound = type === 'audio';
  const path = isSound ? audio_file_path : document_path;
  const [file] = readStoredFiles(path, 'cloud_front_serving_url');
  return file?.url
    ? openFile(isSound ? {name, type, url: file.url} : file)
    : openLink(url, sayMissing);
};

/** What a tap does with each kind. */
const opens: Opens = {
  document: async (one, openFile) =>
    openStored(one, openFile, () => say('This document has no file.')),
  video: async ({url}) => openLink(url, () => say('This video has no address.')),
  audio: async (one, openFile) =>
    openStored(one, openFile, () => openFile({name: one.name, url: '', type: 'audio'})),
  link: async ({web_address_url}) =>
    openLink(web_address_url, () => say('This link has no address.')),
};

const noLink = () => showDialog({message: 'Link not found'});

/** Films stay in the app for the staff, and alerts say what a record lacks. */
const staffOpens: Opens = {
  document: opens.document,
  video: async ({name, url}, openFile) => {
    const address = wholeAddress(url);
    return address ? openFile({name, url: address, type: 'video'}) : noLink();
  },
  audio: async (one, openFile) =>
    openStored(one, openFile, () => showDialog({message: 'File not attached'})),
  link: async ({web_address_url}) => openLink(web_address_url, noLink),
};

/**
 * Opens resources for a list that shows them: `viewer` stands beside the list, since its rows come
 * and go; `opening` is the resource still on its way.
 */
export const useResourceOpener = (isStaff = false) => {
  const {openFile, viewer} = useFileViewer();
  const [opening, setOpening] = useState<NamedResource | null>(null);
  const openResource = async (resource: NamedResource) => {
    setOpening(resource);
    await (isStaff ? staffOpens : opens)[resource.type](resource, openFile);
    setOpening(now => (now === resource ? null : now));
  };
  return {openResource, opening, viewer};
};
