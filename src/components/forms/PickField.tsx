import {Image, Pressable, StyleSheet, Text, type ImageSourcePropType} from 'react-native';

import arrowIcon from '@/Assets/Images/arrow-down-dark-icon.png';
import {Colors} from '@/styling/variables';

import {box, FieldFrame, placeholderColor, useFieldNames, type FieldState} from './FieldFrame';

type Props = FieldState & {value?: string; icon?: ImageSourcePropType; onPress?: () => void};

/** A labelled box for a value that is picked, not typed; the screen opens what it is picked from. */
export const PickField = ({value, icon = arrowIcon, onPress, ...field}: Props) => {
  const {errorId, names} = useFieldNames(field);
  return (
    <FieldFrame {...field} errorId={errorId}>
      <Pressable
        role="button"
        {...names}
        accessibilityLabel={[field.label, value].filter(Boolean).join(' ')}
        disabled={!onPress}
        onPress={onPress}
        style={({pressed}) => [
          box.plain,
          styles.line,
          field.isError && box.refused,
          pressed && styles.pressed,
        ]}
      >
        <Text numberOfLines={3} style={[styles.text, !value && {color: placeholderColor}]}>
          {value || field.placeholder}
        </Text>
        {onPress && <Image source={icon} resizeMode="contain" style={styles.icon} />}
      </Pressable>
    </FieldFrame>
  );
};

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 48,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  pressed: {opacity: 0.6},
  text: {
    flex: 1,
    fontFamily: box.plain.fontFamily,
    fontSize: box.plain.fontSize,
    color: Colors.text,
  },
  icon: {width: 18, height: 18},
});
