import type {ReactNode} from 'react';
import {Image, StyleSheet, Text, View} from 'react-native';

import {ListCard} from '@/components/lists/ListCard';
import {SetSubjectImage} from '@/components/text/subjects';
import {subjectTints} from '@/styling/statusColours';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';

type Fact = {label: string; value: string | number | undefined};

type Props = {subject: string | undefined; index: number; facts: Fact[]; children?: ReactNode};

/** A subject with its icon over a few facts that stand side by side. */
export const SubjectCard = ({subject, index, facts, children}: Props) => {
  const isLarge = useLargeLetters();
  return (
    <ListCard
      headerColour={subjectTints[index % subjectTints.length]}
      header={
        <>
          <Text style={[texts.name, styles.subject]}>{subject}</Text>
          <Image source={SetSubjectImage(subject)} resizeMode="contain" style={styles.icon} />
        </>
      }
    >
      <View style={styles.facts}>
        {facts.map(({label, value}) => (
          <View
            key={label}
            style={isLarge ? styles.line : [styles.fact, {width: facts.length > 3 ? '50%' : '33%'}]}
          >
            <Text style={texts.label}>{label}</Text>
            <Text style={texts.value}>{value === undefined || value === '' ? '-' : value}</Text>
          </View>
        ))}
      </View>
      {children}
    </ListCard>
  );
};

const styles = StyleSheet.create({
  subject: {flexShrink: 1},
  icon: {width: 32, height: 32},
  facts: {flexDirection: 'row', flexWrap: 'wrap', rowGap: 12},
  fact: {paddingRight: 8},
  line: {width: '100%', flexDirection: 'row', flexWrap: 'wrap', columnGap: 12},
});
