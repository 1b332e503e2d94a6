import type {StudentLocationEntry} from '@/contract/pupils';
import type {Place} from '@/platform/Map';

/** The home that the school knows. A coordinate of 0 is none, and one alone is enough. */
export const storedHome = ({
  latitude = 0,
  longitude = 0,
}: StudentLocationEntry): Place | undefined =>
  latitude || longitude ? {latitude, longitude} : undefined;
