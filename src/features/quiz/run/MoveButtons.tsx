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

/** The buttons under a question; what finds no place beside the others stands below. */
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
  row: {flexDirection: 'row', flexWrap: 'wrap', gap: 10},
  button: {flexGrow: 1, minWidth: 86, minHeight: 48, paddingVertical: 4, paddingHorizontal: 8},
  clear: {borderColor: Colors.error},
  submit: {fontSize: 16},
});
