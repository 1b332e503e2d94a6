import {ActivityIndicator, Platform, StyleSheet, Text, TextInput, View} from 'react-native';

import attachIcon from '@/Assets/Images/attachment-theme-icon.png';
import sendIcon from '@/Assets/Images/DiscussionViewImages/send.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

type Props = {
  text: string;
  setText: (text: string) => void;
  send: () => void;
  busy: boolean;
  /** why the last comment was not sent */
  refusal?: string;
  onAttach?: () => void;
};

/** Where a comment is written and sent. */
export const CommentBar = ({text, setText, send, busy, refusal, onAttach}: Props) => (
  <View style={styles.frame}>
    {!!refusal && (
      <Text role="alert" style={styles.refusal}>
        {refusal}
      </Text>
    )}
    <View style={styles.bar}>
      <TextInput
        multiline
        value={text}
        onChangeText={setText}
        placeholder="Write a message"
        placeholderTextColor={Colors.quietText}
        accessibilityLabel="Write a message"
        keyboardType={Platform.OS === 'ios' ? 'ascii-capable' : undefined}
        // An iPhone corrects the last word after "Send", which makes it another comment.
        autoCorrect={Platform.OS === 'ios' ? false : undefined}
        // On phones this would limit how many lines the field can grow to.
        numberOfLines={Platform.OS === 'web' ? 1 : undefined}
        style={[styles.input, growsWithText]}
      />
      {onAttach && (
        <View style={styles.attach}>
          <PictureButton name="Attach a file" source={attachIcon} onPress={onAttach} />
        </View>
      )}
      {busy ? (
        <View style={styles.send}>
          <ActivityIndicator color={Colors.white} accessibilityLabel="Sending" />
        </View>
      ) : (
        <PictureButton name="Send" source={sendIcon} size={22} onPress={send} style={styles.send} />
      )}
    </View>
  </View>
);

/** On phones a field of several lines does so by itself. */
const growsWithText =
  Platform.OS === 'web' && ({fieldSizing: 'content', outlineWidth: 0} as object);

const styles = StyleSheet.create({
  frame: {borderTopWidth: 1, borderColor: Colors.line, backgroundColor: Colors.white},
  refusal: {...texts.error, paddingTop: 10, paddingHorizontal: 16},
  bar: {flexDirection: 'row', alignItems: 'flex-end', gap: 14, padding: 10, paddingLeft: 16},
  input: {
    ...texts.body,
    flex: 1,
    minHeight: 44,
    maxHeight: 120,
    paddingVertical: 10,
    paddingHorizontal: 0,
    textAlignVertical: 'center',
  },
  attach: {height: 44, justifyContent: 'center'},
  send: {
    width: 44,
    height: 44,
    marginTop: 0,
    marginRight: 0,
    marginBottom: 0,
    marginLeft: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: Colors.primary,
  },
});
