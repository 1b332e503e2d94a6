import {Image, StyleSheet, TextInput, View, type ImageSourcePropType} from 'react-native';

import closeIcon from '@/Assets/Images/CommonIcon/close.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {wpx} from '@/styling/responsive';
import {Colors, FontFamily, FontSize} from '@/styling/variables';

type Props = {
  value?: string;
  onChangeText?: (text: string) => void;
  onClose: () => void;
  /** a picture at the start of the field */
  icon?: ImageSourcePropType;
};

/** The white search field that fills a dark bar, ready to type in, with a cross at its end. */
export const BarSearchField = ({value, onChangeText, onClose, icon}: Props) => (
  <View style={styles.field}>
    {icon && <Image source={icon} style={styles.icon} />}
    <TextInput
      autoFocus
      accessibilityLabel="Search"
      role="searchbox"
      returnKeyType="search"
      placeholder="Search here"
      placeholderTextColor={Colors.greyB3}
      value={value}
      onChangeText={onChangeText}
      style={styles.text}
    />
    <PictureButton
      name="Close search"
      source={closeIcon}
      size={18}
      tintColor={Colors.blue}
      onPress={onClose}
    />
  </View>
);

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 36,
    margin: 5,
    marginHorizontal: wpx(18),
    paddingRight: 12,
    borderRadius: 5,
    backgroundColor: Colors.white,
  },
  icon: {width: 18, height: 18, marginLeft: 10},
  text: {
    flex: 1,
    minWidth: 0, // a browser's field would not shrink
    height: '100%',
    paddingVertical: 0,
    paddingHorizontal: 10,
    fontFamily: FontFamily.sfRegular,
    fontSize: FontSize.xRegular,
    color: Colors.value_color,
    outlineWidth: 0,
  },
});
