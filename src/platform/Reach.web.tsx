import {View} from 'react-native';

/** Browsers know no `hitSlop`. Inside a small control, this lets a finger hit it that far beside it. */
export const Reach = ({by}: {by: number}) => <View style={{position: 'absolute', inset: -by}} />;
