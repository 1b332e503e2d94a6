/*
 * Lays a review of the whole paper over the page: the time left, counts by status, a tile for each
 * question and the buttons to go back or finish. It keeps no answers itself; numbers and statuses
 * come in as two lists matched by position, and presses go out through callbacks. While a request
 * runs, the ways to close or finish are blocked, and if a section chooser is given, a busy view
 * replaces counts and tiles. The time and the palette are exported as well, for use outside the
 * sheet.
 */
import type {ReactNode} from 'react';
import {
  ActivityIndicator,
  Image,
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  View,
} from 'react-native';

import backIcon from '@/Assets/Images/Back-Button.png';
import clockIcon from '@/Assets/Images/clock-theme-icon.png';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {PopupButtons} from '@/components/popups/PopupButtons';
import {BusyView} from '@/components/states/BusyView';
import type {Id} from '@/contract/common';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {readableGreen} from '../quizFacts';
import {PageLayer} from './PageLayer';
import {countOf, isStatus, Status} from './paperRules';
import {QuizCountCard} from './QuizCountCard';
import {clockText, useRootTime} from './rootTime';

/** Small letters need the darker red and green to be read. */
const paletteColour = (status: Id | undefined) => {
  if (isStatus(status, Status.answered)) {
    return readableGreen;
  }
  // Not answered and not visited share the red, just as they share one count in the sheet. Any
  // other status, `Status.later` among them, gets the last colour.
  return isStatus(status, Status.notAnswered) || isStatus(status, Status.notVisited)
    ? Colors.errorText
    : '#A85F00';
};

/**
 * Reads the time itself instead of taking it as a prop, so that a tick redraws this small part and
 * not the sheet with all its tiles. The colour applies to both clock and digits.
 */
export const TimeLeft = ({color = Colors.white}: {color?: string}) => (
  <View style={styles.time}>
    <Image source={clockIcon} tintColor={color} style={styles.clock} />
    <Text style={[texts.name, styles.clockText, {color}]}>{clockText(useRootTime())}</Text>
  </View>
);

/**
 * A component of its own for the same reason: `useRootTime` redraws only the component that calls
 * it.
 */
export const TimeToReview = () => (
  <Text style={[texts.body, styles.still]}>
    {`You still have ${clockText(useRootTime())} to review your answers or attempted questions.`}
  </Text>
);

type PaletteProps = {
  /** what each tile shows after its "Q" */
  numbers: readonly Id[];
  /**
   * Matched to `numbers` by position, so both need the same order and length.
   */
  colours: readonly string[];
  /**
   * A position counted from 0, not the number on the tile.
   */
  shown: number;
  /**
   * Receives the position too: with the numbers 11 and 12, a press on "Q 11" gives 0.
   */
  onPress: (position: number) => void;
};

/** A tile for each question, six in a row; the shown one has a frame. */
export const QuestionPalette = ({numbers, colours, shown, onPress}: PaletteProps) => (
  <View style={styles.palette}>
    {numbers.map((number, position) => (
      <View key={position} style={styles.cell}>
        <Pressable
          accessibilityRole="button"
          aria-selected={position === shown}
          onPress={() => onPress(position)}
          style={({pressed}) => [
            styles.tile,
            position === shown && styles.shown,
            pressed && styles.pressed,
          ]}
        >
          <Text
            numberOfLines={1}
            adjustsFontSizeToFit
            style={[texts.value, {color: colours[position]}]}
          >
            {`Q ${number}`}
          </Text>
        </Pressable>
      </View>
    ))}
  </View>
);

type Props = {
  numbers: readonly Id[];
  /**
   * One for each entry of `numbers`, in the same order. The counts run over this list, while the
   * total comes from `numbers`.
   */
  statuses: readonly Id[];
  shown: number;
  /** a request runs: its outcome decides what comes next */
  isBusy: boolean;
  /**
   * Called by the back arrow and by "Cancel" alike.
   */
  onClose: () => void;
  onPressQuestion: (position: number) => void;
  /**
   * Only reports the wish to finish; the sheet neither sends anything nor closes itself.
   */
  onFinish: () => void;
  /** above the counts: what chooses a section, which is busy while its answers are saved */
  children?: ReactNode;
};

/** All questions at a glance, and the way to hand the paper in. */
export const QuizReviewSheet = ({
  numbers,
  statuses,
  shown,
  isBusy,
  onClose,
  onPressQuestion,
  onFinish,
  children,
}: Props) => {
  const total = numbers.length;
  const later = countOf(statuses, Status.later);
  // Marked questions are left out, as they have a card of their own. Of 10 questions with 6
  // answered, 1 for later, 2 not answered and 1 not visited, the cards show 6, 3 and 1 out of 10.
  const unattempted = countOf(statuses, Status.notAnswered) + countOf(statuses, Status.notVisited);
  // When busy, the arrow is disabled and a spinner takes the place of the buttons, so nobody
  // leaves or finishes twice before the outcome is known. The counts give way only if there are
  // `children`, since then the answers of a section are being saved; without them the tiles stay
  // and can still be pressed.
  return (
    <PageLayer label="Review" style={styles.page}>
      <HeaderBar source={backIcon} onPress={onClose} disabled={isBusy}>
        <Text role="heading" style={[texts.heading, styles.title]}>
          Review
        </Text>
        <TimeLeft />
      </HeaderBar>
      <ScrollView contentContainerStyle={styles.content}>
        {children}
        {children && isBusy ? (
          <BusyView title="Saving Answer" />
        ) : (
          <>
            <View style={styles.cards}>
              <QuizCountCard
                isSingleCount
                singleCountText={total}
                countTextStyle={{color: Colors.primaryText}}
                textLarge="Total Questions"
                borderBottomStyle={{backgroundColor: Colors.primary}}
              />
              <QuizCountCard
                isCountOutOf
                scoreCount={countOf(statuses, Status.answered)}
                totalScore={total}
                scoreCountStyle={{color: Colors.themeSuccess}}
                textLarge="Attempted Questions"
                borderBottomStyle={{backgroundColor: Colors.themeSuccess}}
              />
              <QuizCountCard
                isCountOutOf
                scoreCount={unattempted}
                totalScore={total}
                scoreCountStyle={{color: Colors.error}}
                textLarge="Unattempted Questions"
                borderBottomStyle={{backgroundColor: '#FF5D5D'}}
              />
            </View>
            <View style={styles.cards}>
              <QuizCountCard
                isCountOutOf
                scoreCount={later}
                totalScore={total}
                scoreCountStyle={{color: Colors.themeWarning}}
                textLarge="Review Later"
                borderBottomStyle={{backgroundColor: '#F29625'}}
              />
              <View style={styles.gap} />
            </View>
            <TimeToReview />
            <QuestionPalette
              numbers={numbers}
              colours={numbers.map((_, position) => paletteColour(statuses[position]))}
              shown={shown}
              onPress={onPressQuestion}
            />
          </>
        )}
      </ScrollView>
      <View style={styles.foot}>
        {isBusy ? (
          <ActivityIndicator color={Colors.primary} accessibilityLabel="Saving" />
        ) : (
          <PopupButtons no="Cancel" onNo={onClose} yes="Finish" onYes={onFinish} />
        )}
      </View>
    </PageLayer>
  );
};

/**
 * A cell is a sixth of the width, so the seventh tile starts a new row. The palette's margin of -4
 * cancels the cells' padding of 4 at the outer edges. `gap` fills the space beside the single card
 * of the second row, and digits of equal width keep the clock from shifting as it counts.
 */
const styles = StyleSheet.create({
  page: {backgroundColor: Colors.white},
  title: {flex: 1, marginLeft: 6, color: Colors.white},
  time: {flexDirection: 'row', alignItems: 'center', gap: 6},
  clock: {width: 18, height: 18},
  clockText: {fontVariant: ['tabular-nums']},
  content: {padding: 16, gap: 12},
  cards: {flexDirection: 'row', gap: 10},
  gap: {flex: 2, marginLeft: 10},
  still: {marginVertical: 6},
  palette: {flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -4},
  cell: {width: `${100 / 6}%`, padding: 4},
  tile: {
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 2,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Colors.line,
    backgroundColor: Colors.white,
  },
  shown: {borderWidth: 2, borderColor: Colors.primary, backgroundColor: Colors.tint},
  pressed: {backgroundColor: '#00B2F433'},
  foot: {
    minHeight: 66,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: Colors.line,
  },
});
