import {useState} from 'react';
import {Platform} from 'react-native';

import type {Id} from '@/contract/common';
import type {FeeInstallmentwiseData, PaymentGatewayOption} from '@/contract/fees';
import {sameId} from '@/lib/sameId';

import type {FeePage} from './feePages';

/** The gateways that a record offers; one chosen before stays only while it is among them. */
export const useGateways = (record: FeeInstallmentwiseData, page: FeePage) => {
  const [chosenId, setChosenId] = useState<Id>();
  const [isOpen, setIsOpen] = useState(false);
  const isOffered = page.offersGateways && !!record.is_marchant_selection;
  const {Student_Fee_Mobile_IOS: ios, Student_Fee_Mobile_Android: android} =
    record.marchant_details ?? {};
  const options = isOffered ? ((Platform.OS === 'ios' ? ios : android) ?? []) : [];
  return {
    isOffered,
    options,
    chosen: options.find(({id}) => sameId(id, chosenId)),
    choose: ({id}: PaymentGatewayOption) => {
      setChosenId(id);
      setIsOpen(false);
    },
    isOpen,
    open: () => setIsOpen(true),
    close: () => setIsOpen(false),
  };
};

export type Gateways = ReturnType<typeof useGateways>;
