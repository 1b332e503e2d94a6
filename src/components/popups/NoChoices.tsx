import {StyleSheet, View} from 'react-native';

import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {BusyView} from '@/components/states/BusyView';
import {LiveText} from '@/components/text/LiveText';
import {reasonOf} from '@/lib/failureText';
import type {Failure} from '@/lib/failureText';
import {texts} from '@/styling/texts';

/** How the loading of a list of choices is doing. */
export type ChoicesLoad = {busy: boolean; failure?: Failure; reload: () => unknown};

type Props = {
  load?: ChoicesLoad;
  /** what an empty list says */
  none?: string;
};

/** Stands in a pop-up in the place of its choices: they are under way, have failed, or there are none. */
export const NoChoices = ({load, none = 'No Data Found'}: Props) =>
  load?.busy ? (
    <BusyView title="Loading..." />
  ) : (
    <View style={styles.place}>
      <LiveText style={styles.text}>{load?.failure ? reasonOf(load.failure) : none}</LiveText>
      {load?.failure && (
        <PrimaryButton buttonTitle="Try Again" onPress={() => void load.reload()} />
      )}
    </View>
  );

const styles = StyleSheet.create({
  place: {alignItems: 'center', gap: 20, paddingVertical: 30, paddingHorizontal: 20},
  text: {...texts.body, textAlign: 'center'},
});
