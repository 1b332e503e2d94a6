import {useState} from 'react';

import {readStoredFiles} from '@/components/files/readStoredFiles';
import {useFileViewer} from '@/components/files/useFileViewer';
import {wholeAddress} from '@/components/text/wholeAddress';
import type {NamedResource, ResourceKind} from '@/contract/elearning';
import {showAlert} from '@/platform/alert';
import {openAddress} from '@/platform/openAddress';
import {showToast} from '@/platform/toast';

type OpenFile = ReturnType<typeof useFileViewer>['openFile'];
type Opens = Record<ResourceKind, (one: NamedResource, openFile: OpenFile) => Promise<void>>;

const say = (text: string) => void showToast({kind: 'danger', text});

const openLink = async (written: string | undefined, sayMissing: () => void) => {
  const address = wholeAddress(written);
  if (!address) {
    sayMissing();
  } else if (!(await openAddress(address))) {
    say('No app on this phone can open this address.');
  }
};

const fileOf = (path: string | undefined) => readStoredFiles(path, 'cloud_front_serving_url')[0];

/** What a tap does with each kind. */
const opens: Opens = {
  document: async ({document_path}, openFile) => {
    const file = fileOf(document_path);
    return file?.url ? openFile(file) : say('This document has no file.');
  },
  video: async ({url}) => openLink(url, () => say('This video has no address.')),
  audio: async ({name, audio_file_path}, openFile) =>
    openFile({name, url: fileOf(audio_file_path)?.url ?? '', type: 'audio'}),
  link: async ({web_address_url}) =>
    openLink(web_address_url, () => say('This link has no address.')),
};

const noLink = () => showAlert({message: 'Link not found'});

/** Films stay in the app for the staff, and alerts say what a record lacks. */
const staffOpens: Opens = {
  document: opens.document,
  video: async ({name, url}, openFile) => {
    const address = wholeAddress(url);
    return address ? openFile({name, url: address, type: 'video'}) : noLink();
  },
  audio: async (one, openFile) =>
    fileOf(one.audio_file_path)?.url
      ? opens.audio(one, openFile)
      : showAlert({message: 'File not attached'}),
  link: async ({web_address_url}) => openLink(web_address_url, noLink),
};

/**
 * Opens resources for a list that draws them: `viewer` stands beside the list, since its rows come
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
