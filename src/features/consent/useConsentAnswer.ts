import {useStore} from 'react-redux';

import {ShowAlert} from '@/components/popups/ShowAlert';
import {useSending} from '@/components/forms/useSending';
import type {ApiReply, Id} from '@/contract/common';
import type {ConsentFormRecord} from '@/contract/consent';
import {returnTo} from '@/navigation/container';
import {afterPopups} from '@/platform/openPopups';
import type {RootState} from '@/Store/reducer';
import {consent} from '@/Store/slices/consent';

import {withAnswer} from './consentFacts';

const isTaken = (reply: ApiReply | undefined) => reply?.success === true;

/**
 * Sends the answer to a form. Only the school's yes changes its row and leads back to the list; after
 * anything else the screen stays as it is, and the next press sends again.
 */
export const useConsentAnswer = (
  {id}: ConsentFormRecord,
  statusid: Id,
  send: () => Promise<ApiReply | undefined>,
) => {
  const {dispatch, getState} = useStore<RootState>();
  return useSending(
    async () => {
      // Also without a yes: an answer may have arrived although the network lost the reply.
      dispatch(consent.actions.setIsRefresh(true));
      const reply = await send();
      if (isTaken(reply)) {
        const forms = getState().consent.consentData;
        dispatch(consent.actions.setConsentData(withAnswer(forms, id, statusid)));
      }
      return reply;
    },
    {
      isSent: isTaken,
      // The sheet for the code may still be open.
      onSent: reply =>
        void afterPopups(() => {
          returnTo('ConsentForm');
          if (reply?.message) {
            ShowAlert(reply.message);
          }
        }),
      onRefused: ShowAlert,
    },
  );
};
