import StyleSheet from 'react-native-web/dist/exports/StyleSheet';

import {whenIdle} from './whenIdle';

type Sheet = Record<string, object>;

/** By then the first screen stands. */
const patience = 1500;

let isStarting = true;
const sheets: Sheet[] = [];

/** A new rule makes the browser go through all of them again: none may be left for the next screen's opening. */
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

/** The standard one writes every style of the loaded code into the page; the start waits for those it uses. */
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
