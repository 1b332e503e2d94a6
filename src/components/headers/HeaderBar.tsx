import type {ReactNode} from 'react';
import {
  StyleSheet,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import {PictureButton} from '@/components/forms/PictureButton';
import {Colors} from '@/styling/variables';

type Props = {
  source?: ImageSourcePropType;
  /** what the icon does, for screen readers; most bars lead back */
  name?: string;
  onPress?: () => void;
  disabled?: boolean;
  contentBoxStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A flat bar with an optional back or close icon and free content. */
export const HeaderBar = ({
  source,
  name = 'Back',
  onPress,
  disabled,
  contentBoxStyle,
  children,
}: Props) => (
  <View style={[styles.bar, contentBoxStyle]}>
    {source && (
      <View style={styles.icon}>
        <PictureButton
          name={name}
          source={source}
          size={18}
          onPress={onPress}
          disabled={disabled}
        />
      </View>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    minHeight: 70,
    paddingVertical: 4,
    paddingHorizontal: 15,
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
    backgroundColor: Colors.secondary,
  },
  icon: {width: 30, height: 30, alignItems: 'center', justifyContent: 'center'},
});
