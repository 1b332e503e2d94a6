import {fireEvent, render, screen} from '@testing-library/react-native';
import {Provider} from 'react-redux';

import {store} from '@/Store/store';

import {onlineFee} from './feePages';
import {prepareRecord, type FeeRecord} from './feeRules';
import {InstalmentView} from './InstalmentView';
import type {FeeState} from './useFeeRecord';
import type {Gateways} from './useGateways';

const installment = {paidamount: 100, feecycle: []};
const fresh = () =>
  prepareRecord(
    {
      student_online_fee_mode: 2,
      template_installment_data: {a__XX__School: {Spring: installment}, b__XX__Bus: {}},
    },
    onlineFee,
  );

const show = (record: FeeRecord) => (
  <InstalmentView
    fee={{record, setRecord: changed => screen.rerender(show(changed))} as FeeState}
    page={onlineFee}
    gateways={{isOffered: false} as Gateways}
    storeFeeSelection={() => undefined}
    isCovered={false}
  />
);

it('lists the kinds of fees by itself while none is chosen, also once a new record has come', async () => {
  render(show(fresh()), {wrapper: ({children}) => <Provider store={store}>{children}</Provider>});
  fireEvent.press(await screen.findByText('School'));
  expect(screen.getByText('Spring')).toBeTruthy();
  expect(screen.queryByText('Select Template')).toBeNull();
  screen.rerender(show(fresh()));
  expect(await screen.findByText('Select Template')).toBeTruthy();
});
