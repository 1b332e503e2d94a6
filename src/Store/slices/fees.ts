import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {Id} from '@/contract/common';
import type {
  FeeDashboard,
  FeeReceiptRecord,
  FeeSelection,
  InstallmentList,
  ListedInstallment,
} from '@/contract/fees';

import {operationsOf} from '../operations';

type FeesState = {
  feeData: FeeDashboard;
  selected_feeData: FeeSelection;
  isFeeDataLoading: boolean;
  installments: InstallmentList;
  installmentsArray: ListedInstallment[];
  isInstallmentsLoading: boolean;
  receipts: FeeReceiptRecord[];
  /** the school year of these receipts; '' without a choice */
  receiptsYear: Id | null;
  isReceiptsLoading: boolean;
  amountToPay: number | null;
  selectedInstallmentsStore: ListedInstallment[];
  /** the SDKs' payments that the school has confirmed while this child is signed in */
  confirmedOrders: string[];
};

const initialState: FeesState = {
  feeData: {},
  selected_feeData: {},
  isFeeDataLoading: false,
  installments: {},
  installmentsArray: [],
  isInstallmentsLoading: false,
  receipts: [],
  receiptsYear: null,
  isReceiptsLoading: false,
  amountToPay: null,
  selectedInstallmentsStore: [],
  confirmedOrders: [],
};

const {data, set} = operationsOf(initialState);

export const fees = createSlice({
  name: 'fee',
  initialState,
  reducers: {
    setFeeData: data('feeData', 'isFeeDataLoading'),
    setSelectedFeeData: set('selected_feeData'),
    setIsFeeDataLoading: set('isFeeDataLoading'),
    setInstallments: data('installments', 'isInstallmentsLoading'),
    setInstallmentsArray: set('installmentsArray'),
    setIsInstallmentsLoading: set('isInstallmentsLoading'),
    setReceipts: data('receipts', 'isReceiptsLoading'),
    setReceiptsYear: set('receiptsYear'),
    setIsReceiptsLoading: set('isReceiptsLoading'),
    setAmountToPay: set('amountToPay'),
    setSelectedInstallmentsStore: set('selectedInstallmentsStore'),
    /** Several pages may have asked for the same report. */
    confirmOrder: (state, {payload: order}: PayloadAction<string>) => {
      state.confirmedOrders = [...new Set([...state.confirmedOrders, order])];
    },
  },
});
