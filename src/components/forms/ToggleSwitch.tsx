import {useState} from 'react';
import {StyleSheet, Switch, View} from 'react-native';

import {buttonColours} from '@/styling/colours';
import {Colors} from '@/styling/variables';

/** A browser has a colour of its own for the thumb of a switch that is on. */
const thumb = {thumbColor: Colors.white, activeThumbColor: Colors.white};

type Props = {name: string; onChange?: (isOn: boolean) => void};

/** A switch that keeps its own position; it begins off. */
export const ToggleSwitch = ({name, onChange}: Props) => {
  const [isOn, setIsOn] = useState(false);
  const flip = (next: boolean) => {
    setIsOn(next);
    onChange?.(next);
  };
  return (
    <View style={styles.box}>
      <Switch
        accessibilityLabel={name}
        value={isOn}
        onValueChange={flip}
        trackColor={{false: buttonColours.off, true: '#3dbc00'}}
        {...thumb}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  box: {width: 43, height: 24, alignItems: 'center', justifyContent: 'center'},
});
