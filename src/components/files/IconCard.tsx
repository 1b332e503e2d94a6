import {
  Image,
  Pressable,
  StyleSheet,
  Text,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import {shadowColours} from '@/styling/colours';
import {mostGrowth} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

type Props = {
  iconSource: ImageSourcePropType;
  cardName: string;
  onPress?: () => void;
  cardContianerStyle?: StyleProp<ViewStyle>;
};

/** A round badge with its name below: one source of files in a "Choose From:" sheet. */
export const IconCard = ({iconSource, cardName, onPress, cardContianerStyle}: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={cardName}
    onPress={onPress}
    style={({pressed}) => [styles.card, pressed && styles.pressed, cardContianerStyle]}
  >
    <View style={styles.badge}>
      <Image source={iconSource} resizeMode="contain" style={styles.icon} />
    </View>
    <Text numberOfLines={3} maxFontSizeMultiplier={mostGrowth} style={styles.name}>
      {cardName}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  card: {width: '33.33%', alignItems: 'center', paddingHorizontal: 4, paddingVertical: 8},
  pressed: {opacity: 0.6},
  badge: {
    width: 92,
    height: 92,
    borderRadius: 46,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
    boxShadow: `0 4px 12px ${shadowColours.card}`,
  },
  icon: {width: 70, height: 70},
  name: {...texts.name, marginTop: 12, textAlign: 'center'},
});
