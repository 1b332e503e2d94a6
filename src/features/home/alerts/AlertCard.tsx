/*
 * Shows one alert as a card with its icon, title, subject and time. The words come from
 * `alertFacts`, and the button appears only if the alert brings a caption for it. A tap closes the
 * surrounding list and then hands the alert to `openAlert`. The widths follow the user's letter
 * size, so that the card can break into two lines.
 */
import {
  Image,
  Pressable,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
  type ImageSourcePropType,
} from 'react-native';

import type {DashboardAlert} from '@/contract/home';
import {inCapitals} from '@/lib/inCapitals';
import type {AppNavigation} from '@/navigation/params';
import {dynamicSize} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {Colors, FontFamily, FontSize} from '@/styling/variables';

import {alertFacts} from './alertFacts';
import {openAlert} from './openAlert';

type Props = {
  data: DashboardAlert;
  image: ImageSourcePropType;
  hideAlertList: () => void;
  navigation: AppNavigation;
};

export const AlertCard = ({data, image, hideAlertList, navigation}: Props) => {
  const {title, subject, time} = alertFacts(data);
  const {fontScale} = useWindowDimensions();
  // The list closes first, so that it does not stay above the page that opens.
  const open = () => {
    hideAlertList();
    openAlert(data, navigation);
  };
  // At a letter scale of 1 the texts keep at least 110 and the button takes at most 30% of the
  // width; at 2 these are 220 and 60%. What no longer fits beside the texts wraps to the next
  // line.
  return (
    <View style={styles.card}>
      <Image source={image} style={styles.icon} />
      <View style={[styles.texts, {minWidth: leastWidth * fontScale}]}>
        <View style={styles.tag}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
        </View>
        <Text numberOfLines={2} style={texts.name}>
          {subject}
        </Text>
        <Text numberOfLines={2} style={texts.small}>
          {time}
        </Text>
      </View>
      {data.button ? (
        <Pressable
          accessibilityRole="button"
          hitSlop={6}
          onPress={open}
          style={({pressed}) => [
            styles.button,
            {maxWidth: `${30 * fontScale}%`},
            pressed && styles.pressed,
          ]}
        >
          <Text numberOfLines={2} style={styles.caption}>
            {inCapitals(data.button)}
          </Text>
        </Pressable>
      ) : null}
    </View>
  );
};

/** With large letters the button stands below, so that an amount or a subject stays whole. */
const leastWidth = 110;

/**
 * `flexWrap` is what lets the button drop below, and its automatic left margin keeps it at the
 * right edge on either line. The tag appends two hex digits of opacity to `Colors.primary`, which
 * therefore has to be a six-digit hex colour.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 10,
    marginBottom: 12,
    padding: 14,
    borderRadius: 14,
    backgroundColor: Colors.white,
  },
  icon: {width: dynamicSize(50), height: dynamicSize(50)},
  texts: {flex: 1, alignItems: 'flex-start', gap: 3},
  tag: {
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 5,
    backgroundColor: `${Colors.primary}1F`,
  },
  title: {fontFamily: FontFamily.pfBold, fontSize: FontSize.small, color: Colors.secondary},
  button: {
    minHeight: 34,
    marginLeft: 'auto',
    justifyContent: 'center',
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 6,
    backgroundColor: Colors.secondary,
  },
  pressed: {opacity: 0.6},
  caption: {...texts.value, textAlign: 'center', color: Colors.white},
});
