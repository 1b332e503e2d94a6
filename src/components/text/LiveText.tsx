import {Text, type TextProps} from 'react-native';

import {useAnnounced} from '@/platform/announce';

/** A text that screen readers also speak when it appears: an error, the outcome of a step. */
export const LiveText = ({children, ...props}: TextProps & {children: string}) => (
  <Text {...props} {...useAnnounced(children)}>
    {children}
  </Text>
);
