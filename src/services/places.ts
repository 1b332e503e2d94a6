import type {Place} from '@/platform/Map';
import {buildSettings} from '@/settings';

import {askOutsideJson} from './http/askOutside';
import {joined, withQuery} from './http/createClient';

export type FoundPlace = Place & {
  /** its name and address */
  text: string;
};

type PlaceRecord = {
  name?: string;
  formatted_address?: string;
  geometry?: {location?: {lat?: number | string; lng?: number | string}};
};
type PlacesReply = {status?: string; results?: PlaceRecord[]};

/** Without a valid key the service answers with status 200, no results and a refusal in `status`. */
const isAnswer = (status?: string) => status === 'OK' || status === 'ZERO_RESULTS';

const ask = async (path: string, query: Record<string, string>) => {
  const {mapsServiceUrl, mapsServiceKey} = buildSettings;
  if (!mapsServiceUrl) {
    throw new Error('This build knows no service for places');
  }
  const address = withQuery(joined(mapsServiceUrl, `maps/api/${path}/json`), {
    ...query,
    key: mapsServiceKey,
  });
  const {status, results} = await askOutsideJson<PlacesReply>(address, {method: 'GET'});
  if (!isAnswer(status)) {
    throw new Error(`The service for places answers ${status ?? 'nothing'}`);
  }
  return results ?? [];
};

/** The address of a place; undefined where the service knows none. */
export const addressOfPlace = async ({latitude, longitude}: Place) => {
  const [first] = await ask('geocode', {latlng: `${latitude},${longitude}`, language: 'en'});
  return first?.formatted_address || undefined;
};

/** The places that a text finds; of one without coordinates nobody could make use. */
export const searchPlaces = async (text: string): Promise<FoundPlace[]> =>
  (await ask('place/textsearch', {query: text})).flatMap(
    ({name, formatted_address, geometry: {location: {lat, lng} = {}} = {}}) => {
      const place = {latitude: Number(lat ?? NaN), longitude: Number(lng ?? NaN)};
      const words = [name, formatted_address].filter(Boolean).join(', ');
      return Object.values(place).every(Number.isFinite) ? [{...place, text: words}] : [];
    },
  );
