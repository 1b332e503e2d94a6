import {Image, StyleSheet, Text, View, type ImageSourcePropType} from 'react-native';

import {StatusPalette} from '@/components/text/colours';
import {styles as texts} from '@/components/text/styles';

type Stored = {filename?: string; student_photo?: {filename?: string}};

/** The file name in an address such as `/file?key={"filename":"note.pdf"}&download=false`. */
const fileNameIn = (filepath: string | undefined) => {
  const text = (filepath ?? '').replace('/file?key=', '').replace('&download=false', '');
  try {
    const stored = JSON.parse(text) as Stored | null;
    return stored?.student_photo?.filename ?? stored?.filename ?? '';
  } catch {
    return '';
  }
};

type Props = {item: {filepath?: string}; attachment: ImageSourcePropType};

/** A chip that names an attached file. */
export const AttachView = ({item, attachment}: Props) => (
  <View style={styles.chip}>
    <Image source={attachment} resizeMode="contain" style={styles.icon} />
    <Text numberOfLines={1} style={[texts.SofiaProGreyText, styles.name]}>
      {fileNameIn(item.filepath)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    padding: 8,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: StatusPalette.blue,
  },
  icon: {width: 14, height: 14},
  name: {flexShrink: 1},
});
