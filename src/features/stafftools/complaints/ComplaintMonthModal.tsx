import type {BottomModalProps} from '@/components/popups/BottomModal';
import {MonthChoiceModal} from '@/components/popups/MonthChoiceModal';
import {monthNames} from '@/lib/days';

type Props = Pick<BottomModalProps, 'isModalVisible' | 'toggleModal'> & {
  /** gets the month's English name, or '' for all of them */
  setSelectedMonths: (month: string) => void;
  onReset?: () => void;
};

/** Chooses the month whose complaints are shown. */
export const ComplaintMonthModal = ({setSelectedMonths, onReset, ...frame}: Props) => {
  const finish = (month?: number) => {
    setSelectedMonths(month ? monthNames[month - 1]! : '');
    frame.toggleModal();
  };
  return (
    <MonthChoiceModal
      {...frame}
      selectTitle="Apply"
      onSelect={finish}
      onReset={() => {
        onReset?.();
        finish();
      }}
    />
  );
};
