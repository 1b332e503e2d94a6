import type {ReactNode} from 'react';
import {View} from 'react-native';

import {TwoColumns} from '@/components/text/TwoColumns';

/** Two fields side by side, as wide together as the fields around them: each column ends with a gap of 8. */
export const FieldPair = ({children}: {children: ReactNode}) => (
  <View style={{marginRight: -8}}>
    <TwoColumns>{children}</TwoColumns>
  </View>
);
