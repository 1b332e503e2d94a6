import {useState, type ReactNode} from 'react';
import {Image, Pressable, StyleSheet, Text, View, type ImageSourcePropType} from 'react-native';

import arrow from '@/Assets/Images/StudentDetail/studentArrowImage.png';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {ListCard} from './ListCard';

type Props = {
  icon: ImageSourcePropType;
  heading: string;
  /** in grey under the heading */
  detail: string;
  /** Where a tap on the head leads. Then only the arrow folds. */
  onPress?: () => void;
  /** what unfolds; it begins anew each time */
  children?: ReactNode;
};

/** A card of which only the head shows until it is tapped; without content it is a way to another screen. */
export const FoldingCard = ({icon, heading, detail, onPress, children}: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  const fold = children ? () => setIsOpen(!isOpen) : undefined;
  const folds = {'aria-expanded': isOpen, onPress: fold};
  const picture = <Image source={arrow} style={[styles.arrow, isOpen && styles.down]} />;
  return (
    <ListCard style={styles.card}>
      <View style={styles.row}>
        <Pressable
          accessibilityRole={onPress || fold ? 'button' : undefined}
          disabled={!onPress && !fold}
          {...(onPress ? {onPress} : folds)}
          style={({pressed}) => [styles.head, pressed && styles.pressed]}
        >
          <Image source={icon} style={styles.icon} />
          <View style={styles.texts}>
            <Text style={texts.name}>{heading}</Text>
            <Text style={texts.detail}>{detail}</Text>
          </View>
          {!(onPress && fold) && picture}
        </Pressable>
        {onPress && fold && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={`${heading}: details`}
            {...folds}
            style={({pressed}) => [styles.fold, pressed && styles.pressed]}
          >
            {picture}
          </Pressable>
        )}
      </View>
      {isOpen && <View style={styles.content}>{children}</View>}
    </ListCard>
  );
};

const styles = StyleSheet.create({
  card: {padding: 0, gap: 0},
  row: {flexDirection: 'row'},
  head: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14},
  fold: {justifyContent: 'center', paddingHorizontal: 14},
  pressed: {backgroundColor: Colors.tint},
  icon: {width: 44, height: 44},
  texts: {flex: 1, gap: 2},
  arrow: {width: 20, height: 20},
  down: {transform: [{rotate: '90deg'}]},
  content: {gap: 10, padding: 14, borderTopWidth: 1, borderColor: Colors.line},
});
