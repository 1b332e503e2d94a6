import type {ComponentType} from 'react';

import {screenOf, type ScreenLoader} from '@/navigation/screens';

/**
 * The shared components in their states, one page for each folder: `?gallery=headers`.
 * Developers' builds only.
 */
const pages: Record<string, ScreenLoader> = {
  looks: () => import('./looks'),
  headers: () => import('./headers'),
  states: () => import('./states'),
  forms: () => import('./forms'),
  form: () => import('./form'),
  lists: () => import('./lists'),
  text: () => import('./text'),
  popups: () => import('./popups'),
  media: () => import('./media'),
  files: () => import('./files'),
  home: () => import('./home'),
  charts: () => import('./charts'),
  maps: () => import('./maps'),
  /** 5,000 rows, which the benchmark scrolls */
  rows: () => import('./rows'),
};

const wanted = new URLSearchParams(globalThis.location?.search ?? '').get('gallery') ?? '';

export const Gallery: ComponentType | undefined =
  wanted in pages ? screenOf(pages[wanted]!) : undefined;
