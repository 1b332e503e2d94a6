import {ActionHeader, type ActionHeaderProps} from './ActionHeader';

/** `ActionHeader` with nothing but the way back and the title. */
export const BlueHeader = ({
  heading,
  navigation,
}: Pick<ActionHeaderProps, 'heading' | 'navigation'>) => (
  <ActionHeader heading={heading} navigation={navigation} />
);
