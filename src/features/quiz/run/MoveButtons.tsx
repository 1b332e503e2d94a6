import {StyleSheet, View} from 'react-native';

import {IconButton} from '@/components/forms/IconButton';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {Colors} from '@/styling/variables';

type Props = {
  /** without it the question is the first one */
  onBack?: () => void;
  onClear: () => void;
  /** "Next", or what stands in its place at the last question */
  next: string;
  isLast: boolean;
  onNext: () => void;
};

/** The buttons under a question. */
export const MoveButtons = ({onBack, onClear, next, isLast, onNext}: Props) => (
  <View style={styles.row}>
    {onBack && <IconButton buttonTitle="Back" onPress={onBack} buttonStyle={styles.button} />}
    <IconButton
      buttonTitle="Clear"
      onPress={onClear}
      buttonStyle={[styles.button, styles.clear]}
      buttonTextStyle={{color: Colors.errorText}}
    />
    {isLast ? (
      <PrimaryButton
        buttonTitle={next}
        onPress={onNext}
        buttonStyle={styles.button}
        buttonTextStyle={styles.submit}
      />
    ) : (
      <IconButton buttonTitle={next} onPress={onNext} buttonStyle={styles.button} />
    )}
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 10},
  button: {flex: 1, width: 'auto', height: 48, paddingVertical: 0, paddingHorizontal: 6},
  clear: {borderColor: Colors.error},
  submit: {fontSize: 16},
});
