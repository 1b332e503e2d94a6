import {useEffect} from 'react';

import {useIsInFront} from '@/components/states/useIsInFront';
import {useAppSelector} from '@/Store/hooks';

import {settlePayments} from './settlePayments';

/**
 * For a fee page: what the school has not confirmed is reported whenever the page comes to the front. It
 * loads anew when the given number changes: then it shows dues that are paid.
 */
export const useConfirmedPayments = () => {
  const isInFront = useIsInFront();
  useEffect(() => {
    if (isInFront) {
      void settlePayments();
    }
  }, [isInFront]);
  return useAppSelector(state => state.fees.confirmedOrders.length);
};
