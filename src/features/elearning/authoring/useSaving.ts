import {useSending} from '@/components/forms/useSending';
import {useAddOnce, type GrowingList} from '@/components/forms/useSendOnce';
import type {ApiReply} from '@/contract/common';
import type {AppNavigation} from '@/navigation/params';
import {showDialog} from '@/platform/alert';

/** Saves what a form of the content holds: it closes two seconds after, or an alert says why not. */
export const useSaving = <Values, Row>(
  save: (values: Values) => Promise<ApiReply | undefined>,
  navigation: AppNavigation,
  list: GrowingList<[Values], Row>,
) =>
  useSending(useAddOnce(save, list), {
    confirmation: 2000,
    onSent: () => navigation.goBack(),
    onRefused: message => showDialog({title: 'Failed', message}),
  });
