import {StyleSheet, View} from 'react-native';

import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {ActionHeader, type ActionHeaderProps} from '@/components/headers/ActionHeader';
import type {SchoolRecord} from '@/contract/school';
import {globalStyles} from '@/styling/shared';

import {BranchPicker} from './BranchPicker';

type Props = Pick<ActionHeaderProps, 'heading' | 'navigation'> & {
  schools: SchoolRecord[];
  selected: SchoolRecord | null;
  onSelect: (school: SchoolRecord) => void;
  onProceed: () => void;
};

/** The branches that a lookup has found; one of them leads on. */
export const BranchPage = ({heading, navigation, onProceed, ...branches}: Props) => (
  <View style={globalStyles.page}>
    <ActionHeader heading={heading} navigation={navigation} />
    <View style={styles.branches}>
      <BranchPicker {...branches} />
    </View>
    <PrimaryButton
      buttonTitle="Take me there"
      disabled={!branches.selected}
      onPress={onProceed}
      buttonStyle={styles.button}
    />
  </View>
);

const styles = StyleSheet.create({
  branches: {flex: 1},
  button: {height: 48, margin: 20},
});
