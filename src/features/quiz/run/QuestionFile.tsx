import {Image, Pressable, StyleSheet, Text} from 'react-native';

import attachmentIcon from '@/Assets/Images/attachment-theme-icon.png';
import {useFileViewer} from '@/components/files/useFileViewer';
import {readStoredFiles, type StoredFile} from '@/lib/readStoredFiles';
import {openAddress} from '@/platform/openAddress';
import {withSystemDialog} from '@/platform/systemDialogs';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

const isPlayed = ({type}: StoredFile) => /audio|video/.test(type) && !type.includes('pdf');

/** The file that belongs to a question: sounds and films play here, the rest opens outside. */
export const QuestionFile = ({file: stored}: {file: unknown}) => {
  const {openFile, viewer} = useFileViewer();
  const [file] = readStoredFiles(stored, 'cloud_front_serving_url');
  if (!file) {
    return null;
  }
  const open = () =>
    void (isPlayed(file) ? openFile(file) : withSystemDialog(() => openAddress(file.url)));
  return (
    <>
      <Pressable
        accessibilityRole="button"
        onPress={open}
        style={({pressed}) => [styles.button, pressed && styles.pressed]}
      >
        <Image source={attachmentIcon} style={styles.icon} />
        <Text numberOfLines={1} ellipsizeMode="middle" style={[texts.link, styles.name]}>
          {file.name}
        </Text>
      </Pressable>
      {viewer}
    </>
  );
};

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    maxWidth: '100%',
    minHeight: 44,
    gap: 8,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Colors.primary,
  },
  pressed: {backgroundColor: Colors.tint},
  icon: {width: 18, height: 18},
  name: {flexShrink: 1},
});
