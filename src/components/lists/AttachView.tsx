import {StyleSheet, type ImageSourcePropType} from 'react-native';

import {IconText} from '@/components/text/IconText';
import {styles as texts} from '@/components/text/styles';
import {StatusPalette} from '@/styling/statusColours';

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
  <IconText
    icon={attachment}
    size={14}
    numberOfLines={1}
    textStyle={texts.SofiaProGreyText}
    style={styles.chip}
  >
    {fileNameIn(item.filepath)}
  </IconText>
);

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-start',
    padding: 8,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: StatusPalette.blue,
  },
});
