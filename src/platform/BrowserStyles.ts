import StyleSheet from 'react-native-web/dist/exports/StyleSheet';

import {whenIdle} from './whenIdle';

type Sheet = Record<string, object>;

/** The first screen is there by then, in ms. */
const patience = 1500;

let isStarting = true;
const sheets: Sheet[] = [];

/** Writes the rest while nobody waits: browsers take long over new rules, also when a screen opens. */
const writeRest = () => {
  // Whatever is read is written.
  sheets.splice(0).forEach(sheet => Object.values(sheet));
};
setTimeout(() => {
  isStarting = false;
  whenIdle(writeRest);
}, patience);

const written = new WeakSet<object>();

const writeWhenUsed: ProxyHandler<Sheet> = {
  get: (sheet, name: string) => {
    const style = sheet[name];
    if (style && !written.has(style)) {
      written.add(style);
      StyleSheet.create({[name]: style});
    }
    return style;
  },
};

/** The standard one writes all styles of the loaded code into the page; at the start only those in use are. */
const create = (sheet: Sheet) => {
  if (!isStarting) {
    return StyleSheet.create(sheet);
  }
  const watched = new Proxy(sheet, writeWhenUsed);
  sheets.push(watched);
  return watched;
};

/** The kit's own components call it, too, for the attributes of their elements. */
const attributesOf = StyleSheet as unknown as (...all: unknown[]) => unknown;

/** What a browser's build uses as react-native's `StyleSheet` (metro.config.js). */
export default Object.assign((...all: unknown[]) => attributesOf(...all), StyleSheet, {create});
