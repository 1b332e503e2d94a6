import {useState} from 'react';

import {ShowAlert} from '@/components/popups/ShowAlert';
import type {Switch} from '@/contract/common';
import {numberOf} from '@/lib/numberOf';

import {FeeItemCard} from '../cards/FeeItemCard';
import {FeeListSheet} from '../cards/FeeListSheet';
import {dueDay} from '../cards/installmentCards';
import {rupees} from '../cards/tones';
import {toggleComponent, type OpenInstallment} from './feeRules';

type SheetProps = {
  data: OpenInstallment;
  component_selection?: Switch;
  /** gets the instalment with its ticks; the sheet closes */
  onItemSelection: (data: OpenInstallment) => void;
  onDismiss: () => void;
};

/** The components of a chosen instalment; schools may let the payer leave some out. */
const ComponentSelectModal = ({
  data,
  component_selection,
  onItemSelection,
  onDismiss,
}: SheetProps) => {
  const [entry, setEntry] = useState(data);
  const {feecycle = [], Late_Fee: late} = entry;
  const chosen = rupees(entry.selected_component_amount);
  return (
    <FeeListSheet
      isModalVisible
      rows={feecycle.map(component => ({
        title: component.componentname ?? '',
        detail: component.periodname,
        facts: [['Total fee :', rupees(component.payableamount)]],
        isTicked: component.isSelected,
        onTick: () =>
          component_selection
            ? setEntry(toggleComponent(entry, component))
            : ShowAlert('you can not change selection'),
      }))}
      subTotal={chosen}
      sums={[
        ...(late ? [[late.finename ?? '', rupees(late.finapayable)] as const] : []),
        ['Sub Total', chosen],
        ['Total Payable Amount', chosen, 'due'],
      ]}
      button="Select"
      onPress={() => onItemSelection(entry)}
      onDismiss={onDismiss}
    />
  );
};

type Props = {
  data: OpenInstallment;
  fee_component_wise_detail_hide?: Switch;
  component_selection?: Switch;
  /** the payer tapped the instalment */
  handleSelect: () => void;
  /** the payer closed the components' sheet */
  handleSelectInner: (data: OpenInstallment) => void;
};

/** An unpaid instalment to choose. */
export const InstallmentSelectCard = ({
  data,
  fee_component_wise_detail_hide: hidesDetails,
  component_selection,
  handleSelect,
  handleSelectInner,
}: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  const isPart =
    data.isSelected && numberOf(data.selected_component_amount) !== numberOf(data.paidamount ?? 0);
  const openDetails = () =>
    data.isSelected ? setIsOpen(true) : ShowAlert('Please select installment first');
  return (
    <>
      <FeeItemCard
        title={data.installment_name || '-'}
        amount={rupees(data.paidamount ?? 0)}
        tone="due"
        facts={[
          ['Due Date:', dueDay(data.installment_to_date), 'due'],
          ...(isPart ? [['Selected:', rupees(data.selected_component_amount)] as const] : []),
        ]}
        isTicked={data.isSelected}
        onTick={() => {
          setIsOpen(false);
          handleSelect();
        }}
        link="Fee Details >>"
        onLink={hidesDetails ? undefined : openDetails}
      />
      {/* A payment from another phone may end the choice, and the sheet with it. */}
      {isOpen && data.isSelected && (
        <ComponentSelectModal
          key={JSON.stringify([data.componentperiodids, data.paidamount])}
          data={data}
          component_selection={component_selection}
          onItemSelection={entry => {
            setIsOpen(false);
            handleSelectInner(entry);
          }}
          onDismiss={() => setIsOpen(false)}
        />
      )}
    </>
  );
};
