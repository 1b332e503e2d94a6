import {useStore} from 'react-redux';

import {useSending} from '@/components/forms/useSending';
import {useSendOnce} from '@/components/forms/useSendOnce';
import {ShowAlert} from '@/components/popups/ShowAlert';
import type {ApiReply, Id} from '@/contract/common';
import type {ConsentFormRecord} from '@/contract/consent';
import {sameId} from '@/lib/sameId';
import {returnTo} from '@/navigation/container';
import {afterPopups} from '@/platform/openPopups';
import {useStudent} from '@/Store/people';
import type {RootState} from '@/Store/reducer';
import {consent} from '@/Store/slices/consent';

import {withAnswer} from './consentFacts';
import {pendingConsentForm} from './consentService';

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
  const {studentprofileid} = useStudent();
  const once = useSendOnce(send, {
    before: [], // it had no answer when it was opened
    load: async () => (await pendingConsentForm(studentprofileid, true)).data?.consent_array,
    isIt: form => sameId(form.id, id) && sameId(form.statusid, statusid),
  });
  return useSending(
    async () => {
      // Also without a yes: an answer may have arrived although the network lost the reply.
      dispatch(consent.actions.setIsRefresh(true));
      const reply = await once.send();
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
