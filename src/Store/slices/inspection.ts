import {createSlice} from '@reduxjs/toolkit';

import type {Choice} from '@/contract/common';
import type {StaffInspection} from '@/contract/stafftools';

import {operationsOf} from '../operations';

type InspectionState = {
  inspectionData: StaffInspection[];
  inspectionDataType: Choice[];
  loading: boolean;
};

const initialState: InspectionState = {
  inspectionData: [],
  inspectionDataType: [],
  loading: false,
};

const {data, raise} = operationsOf(initialState);

export const inspection = createSlice({
  name: 'inspection',
  initialState,
  reducers: {
    setInspection: data('inspectionData', 'loading'),
    setInspectionType: data('inspectionDataType', 'loading'),
    setInspectionLoading: raise('loading'),
  },
});
