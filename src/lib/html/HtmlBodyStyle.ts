import normalizeColor from '@react-native/normalize-colors';

import {wholeAddress} from '../wholeAddress';

/** How a stretch of text looks. Neighbours that look alike share one record. */
export type Look = {
  bold?: boolean;
  italic?: boolean;
  underline?: boolean;
  strike?: boolean;
  mono?: boolean;
  /** the size beside that of the body */
  scale?: number;
  ink?: string;
  marker?: string;
  href?: string;
};

/** Size and colour of the text that an element stands in. */
export type Letters = {size: number; color: string};

export type Attributes = Record<string, string | undefined>;

export const readStyle = (text: string | undefined): Attributes =>
  Object.fromEntries(
    (text ?? '').split(';').map(rule => {
      const colon = rule.indexOf(':');
      return [
        rule.slice(0, colon).trim().toLowerCase(),
        rule
          .slice(colon + 1)
          .trim()
          .toLowerCase(),
      ];
    }),
  );

const units: Record<string, number> = {px: 1, pt: 4 / 3, em: 16, rem: 16, ex: 8};

/** A length in points; percentages and the like are left to the layout. */
export const readLength = (value: string | undefined) => {
  const [, number, unit = 'px'] =
    /^\s*(\d*\.?\d+)(px|pt|r?em|ex)?\s*(?:!important)?$/.exec(value ?? '') ?? [];
  return number ? Number(number) * units[unit]! : undefined;
};

const channels = (colour: string) => [1, 3, 5].map(at => parseInt(colour.slice(at, at + 2), 16));

/** "#rrggbb", or nothing for what is no colour or can hardly be seen. */
export const readColour = (value: string | undefined) => {
  const number = value ? normalizeColor(value.replace('!important', '').trim()) : null;
  if (typeof number !== 'number' || (number & 0xff) < 64) {
    return undefined;
  }
  return `#${(number >>> 8).toString(16).padStart(6, '0')}`;
};

const brightness = (colour: string) =>
  channels(colour)
    .map(channel => (channel / 255) ** 2.2)
    .reduce((sum, light, at) => sum + light * [0.21, 0.72, 0.07][at]!, 0.05);

/** Letters keep a colour only where one can read them. */
export const isReadable = (ink: string, paper: string) => {
  const [one, other] = [brightness(ink), brightness(paper)];
  return Math.max(one, other) / Math.min(one, other) > 2;
};

export const backgroundOf = (attributes: Attributes, style = readStyle(attributes.style)) =>
  readColour(style['background-color'] ?? style.background ?? attributes.bgcolor);

export const hasBorder = (attributes: Attributes) =>
  Number(attributes.border) > 0 ||
  Object.entries(readStyle(attributes.style)).some(
    ([name, value]) =>
      /^border(-(top|right|bottom|left|width|style))?$/.test(name) &&
      /[1-9]|solid/.test(value ?? ''),
  );

const namedSizes: Attributes & Record<string, string> = {
  'xx-small': '10px',
  'x-small': '11px',
  small: '13px',
  medium: '16px',
  large: '19px',
  'x-large': '24px',
  'xx-large': '30px',
};
const fontTagSizes = ['', '10px', '13px', '16px', '18px', '24px', '30px', '36px'];

/** Everyday sizes become the body's own, so that a pasted letter reads like the rest of the app. */
const scaleOf = (size: string | undefined) => {
  const [, number, unit] = /^([\d.]+)(em|rem|%)/.exec(size ?? '') ?? [];
  const points = readLength(namedSizes[size ?? ''] ?? size);
  const scale = number ? Number(number) / (unit === '%' ? 100 : 1) : (points ?? 16) / 16;
  return scale > 0.7 && scale < 1.15 ? 1 : Math.min(Math.max(scale, 0.85), 1.6);
};

const tagLooks: Record<string, Look> = {
  ...Object.fromEntries(['b', 'strong', 'th', 'dt'].map(name => [name, {bold: true}])),
  ...Object.fromEntries(['i', 'em', 'cite'].map(name => [name, {italic: true}])),
  ...Object.fromEntries(['u', 'ins'].map(name => [name, {underline: true}])),
  ...Object.fromEntries(['s', 'del', 'strike'].map(name => [name, {strike: true}])),
  ...Object.fromEntries(['code', 'tt', 'pre', 'kbd'].map(name => [name, {mono: true}])),
  small: {scale: 0.85},
  big: {scale: 1.2},
  mark: {marker: '#fff3a3'},
};

/**
 * Only what one would open from a letter: no script, file or app address. One that begins with "/"
 * lies on the school's server.
 */
export const safeLink = (address: string | undefined) => {
  const link = wholeAddress(address?.trim().replace(/^\/\//, 'https://'));
  return /^(https?:\/\/|mailto:|tel:|\/)/i.test(link) ? link : undefined;
};

/** The look that an element gives its text: that of the text around it, and what the element adds. */
export const lookOf = (
  around: Look,
  name: string,
  attributes: Attributes,
  isBlock: boolean,
  paper = '#ffffff',
): Look => {
  const style = readStyle(attributes.style);
  const added: Look = {...tagLooks[name]};
  const weight = style['font-weight'];
  if (weight) {
    added.bold = /^bold|^[6-9]00/.test(weight);
  }
  if (style['font-style']) {
    added.italic = style['font-style'] !== 'normal';
  }
  const line = style['text-decoration'] ?? style['text-decoration-line'] ?? '';
  if (line.includes('underline')) {
    added.underline = true;
  }
  if (line.includes('line-through')) {
    added.strike = true;
  }
  const size = style['font-size'] ?? (name === 'font' ? fontTagSizes[Number(attributes.size)] : '');
  if (size) {
    added.scale = scaleOf(size);
  }
  const marker = isBlock ? undefined : backgroundOf(attributes, style);
  if (marker && marker !== '#ffffff') {
    added.marker = marker;
  }
  const ink = readColour(style.color ?? (name === 'font' ? attributes.color : undefined));
  if (ink) {
    added.ink = isReadable(ink, added.marker ?? around.marker ?? paper) ? ink : undefined;
  }
  const href = name === 'a' ? safeLink(attributes.href) : undefined;
  if (href) {
    added.href = href;
  }
  return Object.keys(added).length ? {...around, ...added} : around;
};
