import type {ScreenProps} from '@/navigation/params';

import {componentWiseFee} from './feePages';
import {FeeSelectionPage} from './FeeSelectionPage';

/** The choice once more, after a payment that has failed. */
export default function Feeinstallmentwise({navigation}: ScreenProps<'Feeinstallmentwise'>) {
  return <FeeSelectionPage page={componentWiseFee} navigation={navigation} />;
}
