import {appConfig} from '@/settings';

import {routesConfig} from './routesConfig';

type Table = typeof routesConfig;
/** Every dotted endpoint key: `circular.index`, `auth.login`, ... */
export type EndpointKey = {
  [Group in keyof Table & string]: `${Group}.${keyof Table[Group] & string}`;
}[keyof Table & string];

type Params = readonly unknown[] | Record<string, string | number>;

/** The path of an endpoint; a key that the table lacks is an error. */
export const resolveRoute = (name: EndpointKey, params: Params = [], absolute = false): string => {
  const [group = '', key = ''] = name.split('.');
  const table: Record<string, Record<string, string>> = routesConfig;
  const paths = Object.hasOwn(table, group) ? table[group] : undefined;
  const path = paths && Object.hasOwn(paths, key) ? paths[key] : undefined;
  if (path === undefined) {
    throw new Error(`Route [${name}] not defined.`);
  }
  const values = params as Record<string, string | number | undefined>;
  const filled = path.replace(/:([A-Za-z]\w*)/g, (slot, field: string) =>
    String(values[field] ?? slot),
  );
  return absolute ? appConfig.api.host + filled : filled;
};
