import type {ScreenProps} from '@/navigation/params';

import {onlineFee} from './feePages';
import {FeeSelectionPage} from './FeeSelectionPage';

/** The way from the fee summary to paying: what is owed, and what of it one pays now. */
export default function OnlineFeeStallment({navigation}: ScreenProps<'OnlineFeeStallment'>) {
  return <FeeSelectionPage page={onlineFee} navigation={navigation} />;
}
