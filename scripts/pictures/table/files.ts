/*
 * Draws the icons that stand for files by kind, along with the white controls for playing and
 * enlarging. File kinds share one helper that fixes the style and size, so only icon and colour
 * differ between them.
 */
import {colours, line, type Picture} from '../shapes';

const {white, primary, red, green, orange, grey, secondary, violet, pink} = colours;

/** Stands in a tile for a file that is no picture, by the kind of file. */
const placeholder = (name: string, colour: string) => line(`${name}-duotone`, colour, 80);

/**
 * The placeholders are 80 points wide and so 240 pixels. The controls at the end call line
 * directly, because they need the '-fill' or '-bold' style where the helper would add '-duotone';
 * being white, they show only on a darker ground.
 */
export const filePictures: Record<string, Picture> = {
  'Images/filePlaceHolderImages/unknown.png': placeholder('file', grey),
  'Images/filePlaceHolderImages/image.png': placeholder('file-image', primary),
  'Images/filePlaceHolderImages/video.png': placeholder('file-video', violet),
  'Images/filePlaceHolderImages/audio.png': placeholder('file-audio', pink),
  'Images/filePlaceHolderImages/csv.png': placeholder('file-csv', green),
  'Images/filePlaceHolderImages/text_format.png': placeholder('file-text', grey),
  'Images/filePlaceHolderImages/pdf.png': placeholder('file-pdf', red),
  'Images/filePlaceHolderImages/json.png': placeholder('file-code', secondary),
  'Images/filePlaceHolderImages/doc.png': placeholder('file-doc', '#2B6CD4'),
  'Images/filePlaceHolderImages/ppt.png': placeholder('file-ppt', orange),
  'Images/filePlaceHolderImages/sheets.png': placeholder('file-xls', green),
  'Images/filePlaceHolderImages/zip.png': placeholder('file-zip', '#C98A00'),
  'Images/CommonIcon/play.png': line('play-fill', white, 32),
  'Images/CommonIcon/pause.png': line('pause-fill', white, 32),
  'Images/CommonIcon/full-screen.png': line('corners-out-bold', white, 24),
};
