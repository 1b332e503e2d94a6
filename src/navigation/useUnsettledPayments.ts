import {useEffect} from 'react';

import {useOnline} from '@/platform/network';
import {useAppSelector} from '@/Store/hooks';
import {unsettledPayments} from '@/Store/unsettledPayments';

const settle = async () => {
  if ((await unsettledPayments()).length) {
    const {settlePayments} = await import('@/features/payments/results/settlePayments');
    await settlePayments();
  }
};

/** Payments that the school may not know of are reported once their account is back, with a connection. */
export const useUnsettledPayments = () => {
  const owner = useAppSelector(state => state.dashboard.dataOwner);
  const isOnline = useOnline();
  useEffect(() => {
    if (isOnline) {
      settle().catch(() => undefined); // the next start tries again
    }
  }, [owner, isOnline]);
};
