import {Platform, StyleSheet, Text} from 'react-native';

/** A text as it stands, but a mail address goes on after its "@" where a line ends, not within a word. */
export const MailAddress = ({children}: {children: string}) => {
  const [, name, server] = /^(\S+@)(\S+)$/.exec(children) ?? [];
  if (!name) {
    return children;
  }
  // A browser would copy the invisible sign with the address.
  const rest =
    Platform.OS === 'web' ? <Text style={styles.whole}>{server}</Text> : `\u200b${server}`;
  return (
    <>
      {name}
      {rest}
    </>
  );
};

const styles = StyleSheet.create({whole: {display: 'inline-block' as 'flex'}});
