import type {StudentLocationEntry} from '@/contract/pupils';
import type {Place} from '@/platform/Map';

/** The home that the school knows. A coordinate of 0 is none, and one alone is enough. */
export const storedHome = ({latitude, longitude}: StudentLocationEntry): Place | undefined => {
  const home = {latitude: Number(latitude) || 0, longitude: Number(longitude) || 0};
  return home.latitude || home.longitude ? home : undefined;
};
