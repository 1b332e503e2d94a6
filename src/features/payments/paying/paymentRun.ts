import {StackActions} from '@react-navigation/native';
import {useEffect, useState} from 'react';

import {useSending} from '@/components/forms/useSending';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {useHeldNotifications, useUnsent} from '@/components/states/useUnsent';
import type {BillingDetails} from '@/contract/payments';
import {container, openRoute} from '@/navigation/container';
import type {ScreenProps} from '@/navigation/params';
import {getIsLoggedIn, isCurrentSession, sessionContext} from '@/services/http/apiClient';
import {useAppSelector} from '@/Store/hooks';
import {store} from '@/Store/store';

import type {NextPage} from '../gateways/payment';
import {reportPayment, unconfirmed} from '../results/reportPayment';
import {FeesChanged, startPayment} from './startPayment';

/**
 * Opens the next page of a payment wherever the payer is by now. It takes the form's place: "back" must not
 * lead to a form that pays again. Without an account no page opens, but the school hears of the payment.
 */
const show = ({route, params}: NextPage, form: string) => {
  if (container.getCurrentRoute()?.key === form) {
    container.dispatch(StackActions.replace(route, params));
  } else if (getIsLoggedIn(store.getState())) {
    (openRoute as (name: string, params?: object) => void)(route, params);
  } else if (params && 'ORDER_ID' in params) {
    reportPayment(params).catch(() => ShowAlert(unconfirmed(params)));
  }
};

/**
 * A payment from "Pay Now" on: the school starts it, then its gateway opens, as a page or as an SDK that
 * covers the app until it knows the end. Once there is no more to pay for, `isOver` holds and the form
 * closes.
 */
export const usePaymentRun = ({navigation, route: {key}}: ScreenProps<'PaymentDetails'>) => {
  const confirmed = useAppSelector(state => state.fees.confirmedOrders.length);
  const owner = useAppSelector(state => state.dashboard.dataOwner);
  const [opened] = useState({owner, confirmed});
  const [isAtSdk, setIsAtSdk] = useState(false);
  const [hasChanged, setHasChanged] = useState(false);

  // What was chosen went with its child, or was paid, or may just have been.
  const isOver =
    owner !== opened.owner || hasChanged || (confirmed !== opened.confirmed && !isAtSdk);
  useEffect(() => {
    if (isOver) {
      const {key: target} = navigation.getState();
      navigation.dispatch({...StackActions.pop(), source: key, target});
    }
  }, [isOver, navigation, key]);

  const sending = useSending(
    async (payer: BillingDetails) => {
      const account = sessionContext();
      const {fees, dashboard} = store.getState();
      const chosen = fees.selected_feeData;
      const next = await startPayment(chosen, dashboard.dashboardData ?? {}, payer).catch(
        (failure: unknown) => {
          setHasChanged(failure instanceof FeesChanged);
          throw failure;
        },
      );
      // A gateway never opens over a screen to which the payer has gone meanwhile.
      return {next: navigation.isFocused() ? next : undefined, account};
    },
    {
      onRefused: ShowAlert,
      onSent: async ({next, account}) => {
        if (!next || !isCurrentSession(account)) {
          return;
        }
        if ('route' in next) {
          return show(next, key);
        }
        setIsAtSdk(true);
        const end = await next.open();
        setIsAtSdk(false);
        // Money may have moved, so whoever is signed in by now sees the end. Only the page to choose
        // again is left out for another child.
        if (end && (end.route !== 'Feeinstallmentwise' || isCurrentSession(account))) {
          show(end, key);
        }
      },
    },
  );

  const isPaying = sending.busy || isAtSdk;
  useUnsent(isPaying);
  useHeldNotifications(isPaying);
  return {
    isOver,
    sending: {...sending, run: (payer: BillingDetails) => !isAtSdk && sending.run(payer)},
  };
};
