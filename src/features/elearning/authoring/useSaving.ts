import {useSending} from '@/components/forms/useSending';
import {useSendOnce} from '@/components/forms/useSendOnce';
import {useLoad} from '@/components/states/useLoad';
import type {ApiReply} from '@/contract/common';
import type {AppNavigation} from '@/navigation/params';
import {showAlert} from '@/platform/alert';

type Options<Values, Row> = {
  isEdit: boolean;
  /** what stands beside a new record, with that record once the school has it */
  load: () => Promise<readonly (Row | null)[] | undefined>;
  isIt: (row: Row, values: Values) => boolean;
};

/** Saves what a form of the content holds: it closes two seconds after, or an alert says why not. */
export const useSaving = <Values, Row>(
  save: (values: Values) => Promise<ApiReply | undefined>,
  navigation: AppNavigation,
  {isEdit, load, isIt}: Options<Values, Row>,
) => {
  const {data: before} = useLoad(async () => (isEdit ? undefined : load()));
  const saveOnce = useSendOnce(save, {before, load: async () => (await load()) ?? [], isIt});
  return useSending(saveOnce, {
    confirmation: 2000,
    onSent: () => navigation.goBack(),
    onRefused: message => showAlert({title: 'Failed', message}),
  });
};
