import {buildSettings} from '@/settings';

import {addressOfPlace, searchPlaces} from './places';

const outside = jest.fn<Promise<Response>, [string]>();
const answer = (body: object) =>
  outside.mockResolvedValueOnce(new Response(JSON.stringify(body), {status: 200}));

beforeEach(() => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(outside as never);
  outside.mockReset();
  Object.assign(buildSettings, {mapsServiceUrl: 'https://maps.example/', mapsServiceKey: 'k&y'});
});
afterEach(() => jest.restoreAllMocks());

it('sends a text whole and leaves out what has no coordinates', async () => {
  answer({
    status: 'OK',
    results: [
      {name: 'A', formatted_address: 'Road 1', geometry: {location: {lat: '30.5', lng: 78}}},
      {name: 'B', geometry: {location: {lat: 1}}},
      {formatted_address: 'Equator', geometry: {location: {lat: 0, lng: 0}}},
    ],
  });
  expect(await searchPlaces('B&B #4, Lake Road')).toEqual([
    {text: 'A, Road 1', latitude: 30.5, longitude: 78},
    {text: 'Equator', latitude: 0, longitude: 0},
  ]);
  expect(outside.mock.calls[0]![0]).toBe(
    'https://maps.example/maps/api/place/textsearch/json?query=B%26B%20%234%2C%20Lake%20Road&key=k%26y',
  );
});

it('takes a refused key for a failure and only "nothing found" for none', async () => {
  answer({status: 'ZERO_RESULTS', results: []});
  expect(await searchPlaces('x')).toEqual([]);
  answer({status: 'ZERO_RESULTS', results: []});
  expect(await addressOfPlace({latitude: 0, longitude: 0})).toBeUndefined();
  for (const body of [{status: 'REQUEST_DENIED', results: []}, {results: []}]) {
    answer(body);
    await expect(searchPlaces('x')).rejects.toThrow();
    answer(body);
    await expect(addressOfPlace({latitude: 1, longitude: 1})).rejects.toThrow();
  }
});

it('asks nobody in a build without a service', async () => {
  buildSettings.mapsServiceUrl = '';
  await expect(searchPlaces('x')).rejects.toThrow();
  expect(outside).not.toHaveBeenCalled();
});
