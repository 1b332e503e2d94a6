import {useEffect, useState} from 'react';
import {Text} from 'react-native';

import {testsWithDrafts} from '@/Store/drafts';
import {texts} from '@/styling/texts';

/** Warns before a sign-out that would delete answers which no school has yet. */
export const UnsentTests = () => {
  const [names, setNames] = useState<string[]>([]);
  useEffect(() => {
    void testsWithDrafts().then(setNames);
  }, []);
  return names.length ? (
    <Text style={[texts.error, {textAlign: 'center'}]}>
      {`Your school does not have all your answers to ${names.map(name => `“${name}”`).join(', ')} yet. This phone deletes them when you leave.`}
    </Text>
  ) : null;
};
