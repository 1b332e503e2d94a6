import {useState} from 'react';

import {readStoredFiles} from '@/components/files/readStoredFiles';
import {useFileViewer} from '@/components/files/useFileViewer';
import {wholeAddress} from '@/components/text/wholeAddress';
import type {NamedResource, ResourceKind} from '@/contract/elearning';
import {openAddress} from '@/platform/openAddress';
import {showToast} from '@/platform/toast';

type OpenFile = ReturnType<typeof useFileViewer>['openFile'];

const say = (text: string) => void showToast({kind: 'danger', text});

const openLink = async (written: string | undefined, missing: string) => {
  const address = wholeAddress(written);
  if (!address) {
    say(missing);
  } else if (!(await openAddress(address))) {
    say('No app on this phone can open this address.');
  }
};

const fileOf = (path: string | undefined) => readStoredFiles(path, 'cloud_front_serving_url')[0];

/** What a tap does with each kind. */
const opens: Record<ResourceKind, (one: NamedResource, openFile: OpenFile) => Promise<void>> = {
  document: async ({document_path}, openFile) => {
    const file = fileOf(document_path);
    return file?.url ? openFile(file) : say('This document has no file.');
  },
  video: async ({url}) => openLink(url, 'This video has no address.'),
  audio: async ({name, audio_file_path}, openFile) =>
    openFile({name, url: fileOf(audio_file_path)?.url ?? '', type: 'audio'}),
  link: async ({web_address_url}) => openLink(web_address_url, 'This link has no address.'),
};

/**
 * Opens resources for a list that draws them: `viewer` stands beside the list, since its rows come
 * and go; `opening` is the resource still on its way.
 */
export const useResourceOpener = () => {
  const {openFile, viewer} = useFileViewer();
  const [opening, setOpening] = useState<NamedResource | null>(null);
  const openResource = async (resource: NamedResource) => {
    setOpening(resource);
    await opens[resource.type](resource, openFile);
    setOpening(now => (now === resource ? null : now));
  };
  return {openResource, opening, viewer};
};
