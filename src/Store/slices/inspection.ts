import type {Choice} from '@/contract/common';
import type {StaffInspection} from '@/contract/stafftools';

import {data, raise, slice} from '../slice';

type InspectionState = {
  inspectionData: StaffInspection[];
  inspectionDataType: Choice[];
  loading: boolean;
};

const initial: InspectionState = {
  inspectionData: [],
  inspectionDataType: [],
  loading: false,
};

export const inspection = slice('inspection', initial, {
  setInspection: data('inspectionData', 'loading'),
  setInspectionType: data('inspectionDataType', 'loading'),
  setInspectionLoading: raise('loading'),
});
