import audio from '@/Assets/Images/filePlaceHolderImages/audio.png';
import csv from '@/Assets/Images/filePlaceHolderImages/csv.png';
import doc from '@/Assets/Images/filePlaceHolderImages/doc.png';
import image from '@/Assets/Images/filePlaceHolderImages/image.png';
import json from '@/Assets/Images/filePlaceHolderImages/json.png';
import pdf from '@/Assets/Images/filePlaceHolderImages/pdf.png';
import ppt from '@/Assets/Images/filePlaceHolderImages/ppt.png';
import sheets from '@/Assets/Images/filePlaceHolderImages/sheets.png';
import text_format from '@/Assets/Images/filePlaceHolderImages/text_format.png';
import unknown from '@/Assets/Images/filePlaceHolderImages/unknown.png';
import video from '@/Assets/Images/filePlaceHolderImages/video.png';
import zip from '@/Assets/Images/filePlaceHolderImages/zip.png';

const placeholders = {
  audio,
  csv,
  doc,
  image,
  json,
  pdf,
  ppt,
  sheets,
  text_format,
  unknown,
  video,
  zip,
};
type Placeholder = keyof typeof placeholders;

/** The first part that a MIME type contains decides. */
const parts: [string, Placeholder][] = [
  ['image', 'image'],
  ['video', 'video'],
  ['audio', 'audio'],
  ['text/csv', 'csv'],
  ['text', 'text_format'],
  ['application/rtf', 'text_format'],
  ['application/pdf', 'pdf'],
  ['application/json', 'json'],
];

/** These types count only as a whole; "application/" goes before each. */
const families: [Placeholder, string][] = [
  [
    'doc',
    `vnd.openxmlformats-officedocument.wordprocessingml.document
    vnd.openxmlformats-officedocument.wordprocessingml.template
    vnd.ms-word.document.macroenabled.12 vnd.ms-word.template.macroenabled.12
    vnd.oasis.opendocument.text-web vnd.oasis.opendocument.chart
    vnd.oasis.opendocument.chart-template msword x-mswrite vnd.google-apps.document`,
  ],
  [
    'ppt',
    `vnd.openxmlformats-officedocument.presentationml.presentation vnd.ms-powerpoint
    vnd.ms-powerpoint.presentation.macroenabled.12 vnd.google-apps.presentation`,
  ],
  [
    'sheets',
    `vnd.ms-excel.sheet.binary.macroenabled.12 vnd.ms-excel.template.macroenabled.12
    vnd.ms-excel.sheet.macroenabled.12 vnd.openxmlformats-officedocument.spreadsheetml.sheet
    vnd.ms-excel vnd.ms-excel.addin.macroenabled.12 vnd.google-apps.spreadsheet`,
  ],
  ['zip', `x-bzip x-bzip2 java-archive x-rar-compressed x-tar zip x-7z-compressed`],
];
const wholeTypes = new Map<string, Placeholder>(
  families.flatMap(([placeholder, types]) =>
    types.split(/\s+/).map(type => [`application/${type}`, placeholder] as const),
  ),
);

export const placeholderOf = (type: string): Placeholder =>
  parts.find(([part]) => type.includes(part))?.[1] ?? wholeTypes.get(type) ?? 'unknown';

export const placeholderPicture = (type: string) => placeholders[placeholderOf(type)];
