import type {Id, ServerAttachment} from '@/contract/common';
import {withSystemDialog} from '@/platform/systemDialogs';
import {PickCancelled, type GalleryOptions, type PickedFile} from '@/platform/pickedFile';
import {pickDocuments, pickPhotos, takePhoto} from '@/platform/pickFiles';

/** A file that the user has picked and not yet sent. */
export type LocalAttachment = {id: number; name: string; type: string; size: number; uri: string};

/** What the staff's forms call a photo: the end of its path. A browser's address holds no name. */
export const nameInPath = ({uri, name}: Pick<LocalAttachment, 'uri' | 'name'>) =>
  (/^(blob|data):/.test(uri) ? '' : uri.split('/').pop()) || name;

/** A file of a form that edits a record: one that was picked, or one that is stored already. */
export type FormFile = LocalAttachment | ServerAttachment;
export const isPicked = (file: FormFile): file is LocalAttachment => 'uri' in file;

type Held = {id?: Id} | ServerAttachment;
/** `namedByPath`: a photo without a name of its own is called by the end of its path. */
export type PhotoOptions = GalleryOptions & {namedByPath?: boolean};
type SetList<T> = (list: (T | LocalAttachment)[]) => void;

/** After a removal the list is shorter than its highest number, so its length would repeat an id. */
const nextId = (list: readonly Held[]) =>
  1 +
  Math.max(-1, ...list.map(file => Number('id' in file ? file.id : -1)).filter(Number.isFinite));

const recordOf = (
  {name, type, size, uri}: PickedFile,
  id: number,
  defaultName: string,
  namedByPath = false,
): LocalAttachment => ({
  id,
  name: name || (namedByPath ? nameInPath({uri, name: defaultName}) : defaultName),
  type,
  size,
  uri,
});

/** Fails when the user closes the gallery, so that its caller can leave the choice of sources open. */
export const pickFromGallery = async <T extends Held>(
  list: T[],
  setList: SetList<T>,
  {namedByPath, ...photosWanted}: PhotoOptions = {},
) => {
  const first = nextId(list);
  const photos = await withSystemDialog(() => pickPhotos(photosWanted));
  setList([
    ...list,
    ...photos.map((photo, index) =>
      recordOf(photo, first + index, `image_FromGallery${first + index}`, namedByPath),
    ),
  ]);
};

/** Fails when the user closes the camera. */
export const pickFromCamera = async <T extends Held>(
  list: T[],
  setList: SetList<T>,
  {frame, namedByPath}: PhotoOptions = {},
) => {
  const id = nextId(list);
  const photo = await withSystemDialog(() => takePhoto({frame}));
  setList([...list, recordOf(photo, id, `image_FromCamera${id}`, namedByPath)]);
};

/** The likely reason when a phone opens neither camera nor gallery. */
export const notOpened =
  'Your phone did not open it. Please allow the camera and your pictures for this app in the settings of the phone.';

/** One photo of the user. Closing the camera calls nothing; it fails when the phone does not open it. */
export const pickFromFrontCamera = async (
  list: Held[],
  setOne: (photo: LocalAttachment) => void,
) => {
  const id = nextId(list);
  try {
    const photo = await withSystemDialog(() => takePhoto({front: true}));
    setOne(recordOf(photo, id, `image_FrontCamera${id + 1}`));
  } catch (error) {
    if (!(error instanceof PickCancelled)) {
      throw error;
    }
  }
};

/** Closing the document picker counts as finished, with nothing picked. */
export const pickFromDocument = async <T extends Held>(list: T[], setList: SetList<T>) => {
  const first = nextId(list);
  try {
    const files = await withSystemDialog(() => pickDocuments({several: true}));
    setList([
      ...list,
      ...files.map((file, index) => recordOf(file, first + index, `file_${first + 1}`)),
    ]);
    return files;
  } catch (error) {
    if (error instanceof PickCancelled) {
      return [];
    }
    throw error;
  }
};

const pickOne = async (types: string[]) => {
  try {
    return (await withSystemDialog(() => pickDocuments({types})))[0];
  } catch (error) {
    if (error instanceof PickCancelled) {
      return undefined;
    }
    throw error;
  }
};

const office = 'application/vnd.openxmlformats-officedocument';

export const pickSingleAudioFile = () => pickOne(['audio/*']);
export const pickSingleDocFile = () =>
  pickOne([
    'text/csv',
    'text/comma-separated-values',
    'application/msword',
    `${office}.wordprocessingml.document`,
    'image/*',
    'application/pdf',
    'text/plain',
    'application/vnd.ms-powerpoint',
    `${office}.presentationml.presentation`,
    'application/vnd.ms-excel',
    `${office}.spreadsheetml.sheet`,
    'application/zip',
  ]);
