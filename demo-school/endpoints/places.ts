/*
 * Answers map requests from fixed data: an address for a coordinate, or a list of places for a
 * search text. The key is checked first, then the path picks nearby or search, and found wraps
 * their list with a status. An empty list becomes ZERO_RESULTS, while an unknown path is refused
 * with 404.
 */
import type {OutsideCall} from '../core/endpoints';
import {refuse} from '../core/request';
import {schoolFacts} from '../data/schools';

/** Streets and places of a town; a search finds those with one of its words. */
const names = [
  'Clock Tower',
  'Rajpur Road',
  'Gandhi Road',
  'Gandhi Park',
  'Shanti Kunj',
  'Railway Station Road',
  'Station Market',
  'Sunrise Apartments, Gandhi Road',
  'Lake View Colony',
  'Central Library & Museum',
];

const refused = {
  status: 'REQUEST_DENIED',
  error_message: 'The provided API key is invalid.',
  results: [],
};
const found = (results: object[]) => ({status: results.length ? 'OK' : 'ZERO_RESULTS', results});

const {city, pincode, latitude, longitude} = schoolFacts[0]!;

const nearby = (at: string) => {
  // A missing or unreadable part becomes NaN, the comparison below then fails, and the list stays
  // empty.
  const [north = NaN, east = NaN] = at.split(',').map(Number);
  const isNear = Math.hypot(north - latitude, east - longitude) < 5;
  // The same point gives the same address. For 30.25,78 turn is 216500, so the street is names[0]
  // and the house number is 216500 % 90 + 1 = 51.
  const turn = Math.floor(Math.abs(north + east) * 2000);
  const street = names[turn % names.length]!;
  return isNear
    ? [{formatted_address: `${(turn % 90) + 1}, ${street}, ${city} ${pincode}, India`}]
    : [];
};

const search = (text: string) => {
  // A blank text leaves no words and so finds nothing.
  const words = text.toLowerCase().split(/\W+/).filter(Boolean);
  return names.flatMap((name, place) =>
    words.some(word => name.toLowerCase().includes(word))
      ? [
          {
            name,
            formatted_address: `${city}, Uttarakhand ${pincode}, India`,
            geometry: {location: {lat: latitude + place / 400, lng: longitude - place / 300}},
          },
        ]
      : [],
  );
};

/** Stands in for the web service that tells addresses and finds places. */
export const mapsService = {
  maps: ({path, query}: OutsideCall) => {
    const {key, latlng, query: text = ''} = query;
    if (key !== 'demo-maps-key' || text === 'refused') {
      return refused;
    }
    switch (path) {
      case 'maps/api/geocode/json':
        return found(nearby(latlng ?? ''));
      case 'maps/api/place/textsearch/json':
        return found(search(text));
      default:
        return refuse(404, 'There is no such service');
    }
  },
};
