import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {TabRow} from '@/components/lists/TabRow';
import {LabelValue} from '@/components/text/LabelValue';
import {openAddress} from '@/platform/openAddress';
import {useLargeLetters} from '@/styling/useLargeLetters';

import type {Fact, FactTab} from './profileFacts';

const FactCell = ({label, value, address, isWide}: Fact) => (
  <Pressable
    accessibilityRole={address ? 'link' : undefined}
    disabled={!address}
    onPress={() => void openAddress(address)}
    style={useLargeLetters() || isWide ? styles.wide : styles.half}
  >
    <LabelValue isStacked label={label} value={value} missing="" />
  </Pressable>
);

/** What is known of a person, a group of facts on each tab. */
export const ProfileTabs = ({tabs}: {tabs: readonly FactTab[]}) => {
  const [selected, setSelected] = useState(0);
  return (
    <>
      <TabRow
        tabs={tabs.map(({name}) => name)}
        icons={tabs.map(({icon}) => icon)}
        selected={selected}
        onSelect={setSelected}
      />
      <View style={styles.facts}>
        {tabs[selected]?.facts.map((fact, index) => (
          <FactCell key={index} {...fact} />
        ))}
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  facts: {flexDirection: 'row', flexWrap: 'wrap', rowGap: 18, padding: 20, paddingRight: 8},
  half: {width: '50%', paddingRight: 12},
  wide: {width: '100%', paddingRight: 12},
});
