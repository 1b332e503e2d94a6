import {useState, type ComponentType} from 'react';

import {staysInFront} from '@/components/states/staysInFront';
import {noConnection, wentWrong} from '@/lib/failureText';
import type {StoredFile} from '@/lib/readStoredFiles';
import {showToast} from '@/platform/toast';

import {openInBrowser} from './downloadOrOpen';
import {viewFile} from './viewFile';

type Viewer = ComponentType<{isModalVisible: boolean; toggleModal: () => void; data: StoredFile}>;

/** Their packages are loaded when somebody first opens such a file. */
const viewers: [string, () => Promise<Viewer>][] = [
  ['image', async () => (await import('./ImageAttachmentViewer')).PictureViewer],
  ['video', async () => (await import('@/components/media/MediaPlayerModal')).MediaPlayerModal],
  ['audio', async () => (await import('@/components/media/AudioPlayerModal')).AudioPlayerModal],
];

/** "Chapter 4.5" has no ending by which an app is found. The phone knows the type of a picked file. */
const needsBrowser = ({name, url}: StoredFile) =>
  /^https?:/i.test(url) && !/\.\d*[a-z][a-z\d]*$/i.test(name);

/**
 * Opens a stored or picked file as its type asks: pictures, films and sounds inside the app, the rest
 * in another one. Render `viewer` beside what calls `openFile`; `opening` is the address still on its way.
 */
export const useFileViewer = () => {
  const [viewed, setViewed] = useState<{file: StoredFile; Viewer: Viewer} | null>(null);
  const [opening, setOpening] = useState<string | null>(null);
  const openFile = async (file: StoredFile) => {
    // The audio player itself says that there is nothing to hear.
    if (!file.url && !file.type.includes('audio')) {
      showToast({kind: 'danger', text: wentWrong});
      return;
    }
    const load = viewers.find(([type]) => file.type.includes(type))?.[1];
    const isAwaited = staysInFront();
    setOpening(file.url);
    try {
      if (load) {
        const Viewer = await load();
        if (isAwaited()) {
          setViewed({file, Viewer});
        }
      } else if (needsBrowser(file)) {
        await openInBrowser(file.url);
      } else {
        await viewFile(file.name, file.url);
      }
    } catch {
      showToast({kind: 'danger', text: noConnection});
    }
    setOpening(null);
  };
  const viewer = viewed && (
    <viewed.Viewer isModalVisible toggleModal={() => setViewed(null)} data={viewed.file} />
  );
  return {openFile, opening, viewer};
};
