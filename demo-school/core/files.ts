import {readdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path';

import type {ServerAttachment} from '../../src/contract/common';
import {pdf} from './pdf';
import type {Upload} from './request';
import type {School} from './schools';

/**
 * Stands for the server's own address in all data. A reply names the host to which its request came,
 * so that the same data works behind a proxy and on any port.
 */
export const HERE = 'http://demo-school.here';

/** The address of a file: a picture, film or sound in `files/`, or any .pdf, .html or .txt, which is written for its name. */
export const fileAt = (name: string) => `${HERE}/files/${name}`;

const types: Record<string, string> = {
  png: 'image/png',
  jpg: 'image/jpeg',
  mp4: 'video/mp4',
  wav: 'audio/wav',
  pdf: 'application/pdf',
  html: 'text/html; charset=utf-8',
  txt: 'text/plain; charset=utf-8',
};
const extension = (name: string) => name.slice(name.lastIndexOf('.') + 1).toLowerCase();

/** A stored file as replies list it: "sports-day.png" is shown as "Sports day.png". */
export const attachment = (name: string): ServerAttachment => ({
  filename: titled(name) + name.slice(name.lastIndexOf('.')),
  servingUrl: fileAt(name),
  cloud_front_serving_url: fileAt(name),
  content_type: types[extension(name)]?.split(';')[0],
});

const titled = (name: string) => {
  const words = name.replace(/\.\w+$/, '').replaceAll('-', ' ');
  return words.charAt(0).toUpperCase() + words.slice(1);
};

const beginnings: readonly (readonly [bytes: string, ending: string])[] = [
  ['\x89PNG', 'png'],
  ['\xff\xd8\xff', 'jpg'],
  ['%PDF', 'pdf'],
  ['RIFF', 'wav'],
];

/** The staff's forms name neither type nor ending: such a file is known by its first bytes. */
const recognised = (upload: Upload): Upload => {
  const ending = beginnings.find(([bytes]) =>
    upload.bytes.subarray(0, bytes.length).equals(Buffer.from(bytes, 'latin1')),
  )?.[1];
  return ending && upload.type === 'application/octet-stream'
    ? {
        ...upload,
        type: types[ending]!,
        filename: upload.filename.replace(/(\.\w+)?$/, known => known || `.${ending}`),
      }
    : upload;
};

/** Stores a file that a user sent; it is served from then on like any other. */
export const keepUpload = (school: School, sent: Upload): ServerAttachment => {
  const upload = recognised(sent);
  const place = school.uploads.push(upload) - 1;
  const name = upload.filename.replace(/[^\w.-]+/g, '-');
  const address = `${school.record.domain}/uploads/${place}/${name}`;
  return {
    filename: upload.filename,
    servingUrl: address,
    cloud_front_serving_url: address,
    content_type: upload.type,
  };
};

const folder = join(__dirname, '..', 'files');
const stored = new Set(readdirSync(folder));
const note =
  'This sheet belongs to the demo school. Parents and pupils find the details here; questions are answered at the school office, Monday to Saturday from 8 am to 2 pm.';

const written: Record<string, (title: string) => Buffer> = {
  pdf: title => pdf(title, note),
  txt: title => Buffer.from(`${title}\n\n${note}\n`),
  html: title =>
    Buffer.from(
      `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">` +
        `<title>${title}</title><body style="font:17px/1.5 sans-serif;margin:2em;color:#0f2641"><h1>${title}</h1><p>${note}</p></body></html>`,
    ),
};

/** Every photo of the gallery has an address of its own: "photo-17-field.jpg" is one of "field.jpg". */
const storedName = (name: string) => name.replace(/^photo-\d+-/, 'camera-');

/** The file's type and bytes; nothing for a name that the server doesn't have. */
export const readStored = (name: string): {type: string; bytes: Buffer} | undefined => {
  const type = types[extension(name)];
  if (!type) {
    return undefined;
  }
  if (stored.has(storedName(name))) {
    return {type, bytes: readFileSync(join(folder, storedName(name)))};
  }
  const write = /^[\w.-]+$/.test(name) ? written[extension(name)] : undefined;
  return write && {type, bytes: write(titled(name))};
};
