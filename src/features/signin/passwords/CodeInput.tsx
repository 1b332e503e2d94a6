import {useState} from 'react';
import {StyleSheet, Text, TextInput, View} from 'react-native';

import {codeIn} from '@/lib/digits';
import {lineColours} from '@/styling/colours';
import {Colors, FontFamily, FontSize} from '@/styling/variables';

type Props = {value: string; onChange: (code: string) => void; onSubmit: () => void};

const cells = [0, 1, 2, 3];

/** One character a cell. A single field lies over the cells, so that a code can be pasted or filled in. */
export const CodeInput = ({value, onChange, onSubmit}: Props) => {
  const [isFocused, setIsFocused] = useState(true);
  const current = isFocused ? Math.min(value.length, cells.length - 1) : -1;
  return (
    <View style={styles.cells}>
      {cells.map(cell => (
        <View key={cell} aria-hidden style={[styles.cell, cell === current && styles.current]}>
          <Text style={styles.character}>{value[cell]}</Text>
        </View>
      ))}
      <TextInput
        accessibilityLabel="Enter OTP"
        value={value}
        onChangeText={text => onChange(codeIn(text, cells.length))}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        autoFocus
        caretHidden
        autoCapitalize="none"
        keyboardType="number-pad"
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        returnKeyType="send"
        onSubmitEditing={onSubmit}
        style={styles.field}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  cells: {flexDirection: 'row', alignSelf: 'center', gap: 14},
  cell: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: lineColours.field,
  },
  current: {borderWidth: 2, borderColor: Colors.primaryLight},
  character: {fontFamily: FontFamily.pfBold, fontSize: FontSize.xxLarge, color: Colors.text},
  // iOS gives no touches to what is fainter
  field: {position: 'absolute', width: '100%', height: '100%', opacity: 0.02},
});
