/*
 * Draws a contact page from a heading and a list of contacts, so that the screens using it only
 * choose the data. Contacts without a value are dropped before the rows are made. In each row the
 * value becomes a link if it has an address, and the platform decides whether the text or a frame
 * around it takes the tap.
 */
import {Image, Platform, Pressable, ScrollView, StyleSheet, Text, View} from 'react-native';

import background from '@/Assets/Images/details-bg.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {IconText} from '@/components/text/IconText';
import {PoweredBy} from '@/components/text/PoweredBy';
import type {AppNavigation} from '@/navigation/params';
import {openAddress} from '@/platform/openAddress';
import {shadowColours} from '@/styling/colours';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import type {Contact} from './contacts';

const ContactRow = ({icon, label, value, address}: Contact) => {
  // Without an address `touch` is falsy, spreading it adds no props, and the value stays plain
  // text.
  const touch = address && ({role: 'link', onPress: () => void openAddress(address)} as const);
  // After scrolling, VoiceOver taps beside a text that is a link, but not beside a view around it.
  const isFramed = touch && Platform.OS === 'ios';
  // When the frame takes the tap, the text gets neither role nor handler, so that there is one
  // link and not two. The link colour depends on the address alone.
  const text = (
    <Text selectable {...(!isFramed && touch)} style={[styles.value, touch && styles.link]}>
      {value}
    </Text>
  );
  return (
    <View style={styles.row}>
      <IconText icon={icon} size={18} textStyle={texts.detail} style={styles.label}>
        {label}
      </IconText>
      {isFramed ? <Pressable {...touch}>{text}</Pressable> : text}
    </View>
  );
};

type Props = {
  navigation: AppNavigation;
  heading: string;
  title?: string;
  /**
   * Rows are keyed by `label`, so the labels within one page have to differ.
   */
  contacts: Contact[];
  isPoweredBy: boolean;
};

/** A page that says whom to ask. */
export const ContactCard = ({navigation, heading, title, contacts, isPoweredBy}: Props) => (
  <View style={globalStyles.page}>
    <Image source={background} resizeMode="cover" style={styles.background} />
    <ActionHeader heading={heading} navigation={navigation} style={styles.header} />
    <ScrollView contentContainerStyle={styles.content}>
      {title && (
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
      )}
      <View style={styles.card}>
        {contacts
          .filter(({value}) => value)
          .map(contact => (
            <ContactRow key={contact.label} {...contact} />
          ))}
      </View>
      {isPoweredBy && <PoweredBy />}
    </ScrollView>
  </View>
);

/**
 * The picture is out of the flow and comes first, so the transparent header and the white title
 * are drawn over it. The value's margin of 30 equals the icon's 18 plus the gap of 12, which lines
 * it up with the label.
 */
const styles = StyleSheet.create({
  background: {
    position: 'absolute',
    top: 0,
    width: '100%',
    height: 280,
    borderBottomLeftRadius: 24,
    borderBottomRightRadius: 24,
  },
  header: {backgroundColor: 'transparent'},
  content: {flexGrow: 1, paddingTop: 10},
  title: {...texts.title, paddingHorizontal: 22, paddingBottom: 14, color: Colors.white},
  card: {
    marginHorizontal: 16,
    paddingVertical: 8,
    paddingHorizontal: 20,
    borderRadius: 14,
    backgroundColor: Colors.white,
    boxShadow: `0px 4px 16px ${shadowColours.card}`,
  },
  row: {gap: 4, paddingVertical: 12},
  label: {gap: 12},
  value: {...texts.body, marginLeft: 30},
  link: {color: Colors.primaryText},
});
