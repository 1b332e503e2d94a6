import type {ScreenProps} from '@/navigation/params';

import {ChallanList} from './ChallanList';

export default function FeeChallan({navigation}: ScreenProps<'FeeChallan'>) {
  return <ChallanList navigation={navigation} />;
}
