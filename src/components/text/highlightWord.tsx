import {StyleSheet, Text} from 'react-native';

import {signs} from '@/lib/matchesText';

/** Marks the words of a search wherever they stand in a text, also within a word and in any case. */
export const highlightWord = (value: string, search?: string) => {
  const text = String(value).normalize('NFC'); // some servers send a text of digits as a number
  const words = (search ?? '').normalize('NFC').split(/\s+/).filter(Boolean);
  if (!words.length) {
    return text;
  }
  const pattern = signs.reduce(
    (plain, [, others]) => plain.replace(others, others.source),
    words.map(word => word.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')).join('|'),
  );
  // With a group in its pattern, split keeps what it splits at: every second part is a match.
  const parts = text.split(new RegExp(`(${pattern})`, 'gi'));
  return (
    <Text>
      {parts.map((part, at) =>
        at % 2 ? (
          <Text key={at} style={styles.match}>
            {part}
          </Text>
        ) : (
          part
        ),
      )}
    </Text>
  );
};

const styles = StyleSheet.create({match: {backgroundColor: 'yellow'}});
