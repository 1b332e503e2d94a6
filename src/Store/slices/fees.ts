import {data, set, slice} from '../slice';

type FeesState = {
  feeData: Record<string, unknown>;
  selected_feeData: Record<string, unknown>;
  isFeeDataLoading: boolean;
  installments: Record<string, unknown>;
  installmentsArray: unknown[];
  isInstallmentsLoading: boolean;
  receipts: unknown[];
  isReceiptsLoading: boolean;
  amountToPay: unknown;
  selectedInstallmentsStore: unknown[];
};

const initial: FeesState = {
  feeData: {},
  selected_feeData: {},
  isFeeDataLoading: false,
  installments: {},
  installmentsArray: [],
  isInstallmentsLoading: false,
  receipts: [],
  isReceiptsLoading: false,
  amountToPay: null,
  selectedInstallmentsStore: [],
};

export const fees = slice('fee', initial, {
  setFeeData: data('feeData', 'isFeeDataLoading'),
  setSelectedFeeData: set('selected_feeData'),
  setIsFeeDataLoading: set('isFeeDataLoading'),
  setInstallments: data('installments', 'isInstallmentsLoading'),
  setInstallmentsArray: set('installmentsArray'),
  setIsInstallmentsLoading: set('isInstallmentsLoading'),
  setReceipts: data('receipts', 'isReceiptsLoading'),
  setIsReceiptsLoading: set('isReceiptsLoading'),
  setAmountToPay: set('amountToPay'),
  setSelectedInstallmentsStore: set('selectedInstallmentsStore'),
});
