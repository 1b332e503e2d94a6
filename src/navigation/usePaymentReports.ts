import {useEffect} from 'react';
import {AppState} from 'react-native';

import {useOnline} from '@/platform/network';
import {useAppSelector} from '@/Store/hooks';
import {unsettledPayments} from '@/Store/unsettledPayments';

const settle = async () => {
  try {
    if ((await unsettledPayments()).length) {
      const {settlePayments} = await import('@/features/payments/results/settlePayments');
      await settlePayments();
    }
  } catch {
    // The next occasion tries again.
  }
};

/**
 * Payments that the school may not know of are reported once their account is back, with a connection,
 * and whenever the app comes to the front.
 */
export const usePaymentReports = () => {
  const owner = useAppSelector(state => state.dashboard.dataOwner);
  const isOnline = useOnline();
  useEffect(() => {
    if (isOnline) {
      void settle();
    }
  }, [owner, isOnline]);
  useEffect(() => {
    const returns = AppState.addEventListener('change', state => {
      if (state === 'active') {
        void settle();
      }
    });
    return () => returns.remove();
  }, []);
};
