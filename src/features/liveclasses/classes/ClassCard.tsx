/*
 * Draws one online class: a coloured strip with subject and "Live" mark, then topic, description
 * and facts, and a footer for joining. The card holds no state and decides nothing about time:
 * `isLive`, `canJoin` and `onJoin` come from the caller. They are separate so that the button can
 * be seen before it can be pressed. The texts arrive ready formatted as `ClassTexts` and are
 * gathered in `shown`.
 */
import type {ReactNode} from 'react';
import {Image, StyleSheet, Text, View, type ImageSourcePropType} from 'react-native';

import calendarIcon from '@/Assets/Images/CalendarEconnect.png';
import clockIcon from '@/Assets/Images/ClockEconnect.png';
import userIcon from '@/Assets/Images/UserBlueIcon.png';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {ListCard} from '@/components/lists/ListCard';
import {IconText} from '@/components/text/IconText';
import {getLearningSubjectIcon} from '@/components/text/subjects';
import {mostGrowth} from '@/styling/responsive';
import {paleColours} from '@/styling/statusColours';
import {texts} from '@/styling/texts';
import {Colors, FontFamily} from '@/styling/variables';

/** What a card says of a class. */
export type ClassTexts = {
  /**
   * Also picks the picture in the strip, unless the caller passes a `picture` of its own.
   */
  subject: string;
  /**
   * Left out of the card when empty, as is the description.
   */
  topic: string;
  /**
   * Cut after three lines unless `isUnfolded` is set.
   */
  description: string;
  time: string;
  date: string;
  /**
   * Stands beside "Join Now" when the card has that button, and otherwise among the facts, so it
   * is shown exactly once.
   */
  teacher: string;
};

type Props = ClassTexts & {
  /** the place in its list, which gives the card its colours */
  index: number;
  /**
   * Only adds the "Live" mark. It does not enable the button; that depends on `onJoin`.
   */
  isLive: boolean;
  /** "Join Now" stands on the card; without `onJoin` it waits for the class to begin */
  canJoin: boolean;
  /**
   * Its absence disables the button and makes it pale. It has no effect without `canJoin`, since
   * the footer is then not drawn.
   */
  onJoin?: () => void;
  /** in place of the subject's picture */
  picture?: ReactNode;
  /** a button at the end of the coloured strip */
  action?: ReactNode;
  /** the whole description */
  isUnfolded?: boolean;
  /** stands under the facts */
  children?: ReactNode;
};

/**
 * Strip and title colour belong together as a pair. Another pair can be added freely, because the
 * choice goes by the length of this list.
 */
const colours = [
  {strip: paleColours.info, title: Colors.themeInfo},
  {strip: paleColours.waiting, title: Colors.themeWarning},
  {strip: paleColours.open, title: Colors.primary},
  {strip: paleColours.good, title: Colors.themeSuccess},
];

/**
 * One line of icon and text, limited to two lines so that a long teacher's name cannot stretch the
 * card.
 */
const Fact = ({icon, text}: {icon: ImageSourcePropType; text: string}) => (
  <IconText icon={icon} size={18} numberOfLines={2} textStyle={texts.fact}>
    {text}
  </IconText>
);

/** An online class, with the way into it. */
export const ClassCard = ({
  index,
  isLive,
  canJoin,
  onJoin,
  picture,
  action,
  isUnfolded,
  children,
  ...shown
}: Props) => {
  // The colours repeat along the list: with four pairs, index 5 gives 5 % 4 = 1, the second pair.
  // The `!` holds for whole numbers from 0 up; a negative index would find nothing.
  const {strip, title} = colours[index % colours.length]!;
  return (
    <ListCard
      headerColour={strip}
      header={
        <>
          {picture ?? (
            <Image source={getLearningSubjectIcon(shown.subject).img} style={styles.subjectIcon} />
          )}
          <Text
            numberOfLines={2}
            maxFontSizeMultiplier={mostGrowth}
            style={[styles.subject, {color: title}]}
          >
            {shown.subject}
          </Text>
          {isLive && (
            <Text maxFontSizeMultiplier={mostGrowth} style={styles.live}>
              Live
            </Text>
          )}
          {action}
        </>
      }
      footer={
        canJoin && (
          <>
            <Fact icon={userIcon} text={shown.teacher} />
            <PrimaryButton
              buttonTitle="Join Now"
              disabled={!onJoin}
              onPress={onJoin}
              buttonContStyle={!onJoin && styles.waiting}
            />
          </>
        )
      }
    >
      {!!shown.topic && <Text style={texts.name}>{shown.topic}</Text>}
      {!!shown.description && (
        <Text numberOfLines={isUnfolded ? undefined : 3} style={texts.detail}>
          {shown.description}
        </Text>
      )}
      <View style={styles.facts}>
        <Fact icon={clockIcon} text={shown.time} />
        <Fact icon={calendarIcon} text={shown.date} />
        {!canJoin && <Fact icon={userIcon} text={shown.teacher} />}
      </View>
      {children}
    </ListCard>
  );
};

/**
 * `flex: 1` on the subject leaves the "Live" mark and the action their room at the end of the
 * strip. `overflow: 'hidden'` makes the mark's background follow its rounded corners on iOS, where
 * a Text would otherwise keep them square.
 */
const styles = StyleSheet.create({
  subjectIcon: {width: 32, height: 32},
  subject: {...texts.heading, flex: 1},
  live: {
    ...texts.small,
    fontFamily: FontFamily.sfSemiBold,
    paddingVertical: 4,
    paddingHorizontal: 12,
    overflow: 'hidden',
    borderRadius: 12,
    color: Colors.white,
    backgroundColor: Colors.error,
  },
  facts: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 18, rowGap: 6, marginTop: 4},
  waiting: {backgroundColor: Colors.primary, opacity: 0.4},
});
