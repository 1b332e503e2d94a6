import {dialled} from '@/lib/dialled';

/** These would run inside this page, with the session at hand. */
const runsHere = ['javascript:', 'data:', 'vbscript:', 'blob:', 'file:'];

const schemeOf = (address: string) => {
  try {
    return new URL(address).protocol;
  } catch {
    return undefined;
  }
};

/** Web pages open in a tab of their own; the rest goes to the program that handles it. */
export const openAddress = async (address: string | null | undefined) => {
  const scheme = schemeOf(address ?? '');
  if (!address || !scheme || runsHere.includes(scheme)) {
    return false;
  }
  if (/^https?:$/.test(scheme)) {
    window.open(address, '_blank', 'noopener');
  } else {
    window.location.href = dialled(address);
  }
  return true;
};

/** A browser opens a new tab only within some seconds of a press. */
export const opensNow = () => navigator.userActivation?.isActive ?? true;
