import {Pressable, StyleSheet, Text, View} from 'react-native';

import {ChoiceMark} from '@/components/popups/ChoiceMark';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {texts} from '@/styling/texts';

type Ticks = readonly [boolean, boolean];

type Props = {
  label?: string;
  boxes: readonly [string, string];
  ticks: Ticks;
  setTicks: (ticks: Ticks) => void;
  /** what an alert says to whoever unticks the last one */
  notBoth: string;
};

/** Two tick boxes side by side, of which one always stays ticked: for students, for employees or both. */
export const TwoBoxes = ({label, boxes, ticks, setTicks, notBoth}: Props) => {
  const [first, second] = ticks;
  const flip = (place: number) => {
    const next: Ticks = place ? [first, !second] : [!first, second];
    return next.includes(true) ? setTicks(next) : ShowAlert(notBoth);
  };
  return (
    <View role="group" aria-label={label}>
      {!!label && <Text style={texts.label}>{label}</Text>}
      <View style={styles.row}>
        {boxes.map((name, place) => (
          <Pressable
            key={name}
            role="checkbox"
            aria-checked={ticks[place]}
            onPress={() => flip(place)}
            style={styles.box}
          >
            <ChoiceMark multiple chosen={ticks[place] ?? false} />
            <Text style={[texts.body, ticks[place] ? styles.ticked : styles.empty]}>{name}</Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 30},
  box: {flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44},
  ticked: {fontFamily: texts.name.fontFamily},
  empty: {color: texts.fact.color},
});
