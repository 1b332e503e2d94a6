/*
 * Picks files in a browser through a file input that is made for one question and removed after
 * it. The three pickers differ in what they ask of `askForFiles`, which resolves with object URLs
 * of the chosen files or rejects with `PickCancelled`. Frame and quality are not read, so pictures
 * come back uncut.
 */
import {
  PickCancelled,
  type CameraOptions,
  type DocumentOptions,
  type GalleryOptions,
  type PickedFile,
} from './pickedFile';

type Wanted = {accept?: string; several?: boolean; capture?: 'environment' | 'user'};

/** Has to run within the user's own press: browsers open no file dialog otherwise. */
const askForFiles = ({accept = '', several = false, capture}: Wanted, refusal: string) =>
  new Promise<PickedFile[]>((resolve, reject) => {
    const input = Object.assign(document.createElement('input'), {
      type: 'file',
      accept,
      multiple: several,
    });
    if (capture) {
      input.setAttribute('capture', capture);
    }
    // Some browsers forget an input that stands nowhere in the page.
    input.hidden = true;
    document.body.append(input);
    // The files decide, not the event: a change that leaves the input empty is rejected just like
    // a cancel.
    const end = () => {
      input.remove();
      const files = Array.from(input.files ?? []);
      if (files.length) {
        resolve(
          files.map(file => ({
            name: file.name,
            type: file.type || 'application/octet-stream',
            size: file.size,
            uri: URL.createObjectURL(file),
          })),
        );
      } else {
        reject(new PickCancelled(refusal));
      }
    };
    input.onchange = end;
    input.oncancel = end;
    input.click();
  });

const noPhoto = 'User cancelled image selection';

export const pickPhotos = ({several = true}: GalleryOptions = {}) =>
  askForFiles({accept: 'image/*', several}, noPhoto);

/** Phones open their camera; a computer offers its pictures. */
export const takePhoto = async ({front}: CameraOptions = {}): Promise<PickedFile> => {
  const capture = front ? 'user' : 'environment';
  const [photo] = await askForFiles({accept: 'image/*', capture}, noPhoto);
  // There is a first photo here, since `askForFiles` rejects rather than resolve with an empty
  // list.
  return photo!;
};

/**
 * Without `several` the default of `askForFiles` applies, one file, whereas `pickPhotos` allows
 * more unless told otherwise.
 */
export const pickDocuments = ({several, types}: DocumentOptions = {}) =>
  askForFiles({accept: types?.join(','), several}, 'User canceled document picker');
