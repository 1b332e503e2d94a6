import {View, type StyleProp, type ViewStyle} from 'react-native';

import {Colors} from '@/styling/variables';

const line = {
  width: '100%',
  height: 1,
  marginVertical: 10,
  opacity: 0.2,
  backgroundColor: Colors.borderColor,
} as const;

/** A thin line between the blocks of a page. */
export const Separator = ({
  horizontalSeperatorStyle,
}: {
  horizontalSeperatorStyle?: StyleProp<ViewStyle>;
}) => <View style={[line, horizontalSeperatorStyle]} />;
