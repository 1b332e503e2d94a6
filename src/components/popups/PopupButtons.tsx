import {StyleSheet, View} from 'react-native';

import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {buttonColours} from '@/styling/colours';

type PopupButtonsProps = {
  /** The grey button: "Cancel", "Reset". Without its handler the blue one stands alone. */
  no: string;
  onNo?: () => void;
  /** The blue button: "Apply", "Select". */
  yes: string;
  onYes: () => void;
};

/** The two buttons at a pop-up's foot; where the letters are too large for both, one below the other. */
export const PopupButtons = ({no, onNo, yes, onYes}: PopupButtonsProps) => (
  <View style={styles.row}>
    {onNo && (
      <PrimaryButton
        buttonTitle={no}
        onPress={onNo}
        buttonStyle={[styles.button, styles.grey]}
        buttonTextStyle={styles.greyText}
      />
    )}
    <PrimaryButton buttonTitle={yes} onPress={onYes} buttonStyle={styles.button} />
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', gap: 12},
  button: {flexGrow: 1, minWidth: '45%', minHeight: 42, paddingVertical: 0, paddingHorizontal: 10},
  grey: {backgroundColor: buttonColours.grey},
  greyText: {color: 'rgba(15, 38, 65, 0.75)'},
});
