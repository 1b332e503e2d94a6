import type {VehiclePositionRecord} from '@/contract/campus';
import type {Place} from '@/platform/Map';

/** What the app knows of a bus. */
export type Vehicle = {
  /** whether the app shows its place or the school's own page does */
  mode?: 'map' | 'page';
  place?: Place;
  registrationno: string;
  address: string;
  /** when the place was told, in ms */
  seenAt?: number;
  /** newer answers told no place */
  isOld?: boolean;
  /** The bus sends nothing more. */
  isOver?: boolean;
};

export const unknownVehicle: Vehicle = {registrationno: '', address: ''};

const coordinate = (value: unknown, limit: number) => {
  const number = typeof value === 'string' && value.trim() ? Number(value) : value;
  return typeof number === 'number' && number && Math.abs(number) <= limit ? number : undefined;
};

/** A place needs both coordinates; a device without a signal sends 0 or nothing. */
export const placeOf = (latitude: unknown, longitude: unknown): Place | undefined => {
  const north = coordinate(latitude, 90);
  const east = coordinate(longitude, 180);
  return north && east ? {latitude: north, longitude: east} : undefined;
};

const modeOf = ({is_tacking_url: isOnPage}: VehiclePositionRecord) =>
  typeof isOnPage === 'boolean' ? (isOnPage ? 'page' : 'map') : undefined;

/**
 * A record without a usable place changes the mode alone: the last place stands, and is old. One of
 * `null` fields alone doesn't even do that.
 */
export const vehicleAfter = (
  before: Vehicle,
  record: VehiclePositionRecord | null | undefined,
  now = Date.now(),
): Vehicle => {
  const values = Object.values(record ?? {});
  if (!record || values.every(value => value === null)) {
    return {...before, isOld: true, isOver: values.length === 0};
  }
  const mode = modeOf(record);
  const place = placeOf(record.current_latitude, record.current_longitude);
  return place
    ? {
        mode,
        place,
        registrationno: record.registrationno ?? '',
        address: record.update_address ?? '',
        seenAt: now,
      }
    : {...before, mode, isOld: true};
};
