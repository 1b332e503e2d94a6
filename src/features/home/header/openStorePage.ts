import {showDialog} from '@/platform/alert';
import {openAddress} from '@/platform/openAddress';

/** Opens the app's page in the store, or says why there is none yet. */
export const openStorePage = (page: string, notice: string) => {
  if (page) {
    void openAddress(page);
  } else {
    showDialog({message: notice});
  }
};
