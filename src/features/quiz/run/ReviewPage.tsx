import type {ReactNode} from 'react';
import {ActivityIndicator, Image, ScrollView, StyleSheet, Text, View} from 'react-native';

import backIcon from '@/Assets/Images/Back-Button.png';
import clockIcon from '@/Assets/Images/clock-theme-icon.png';
import {PageFoot} from '@/components/forms/PageFoot';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {PopupButtons} from '@/components/popups/PopupButtons';
import {BusyView} from '@/components/states/BusyView';
import {mostGrowth} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {QuestionPalette, type PaletteProps} from './QuestionPalette';
import {QuizCountCard} from './QuizCountCard';
import {clockText, useRootTime} from './rootTime';

const TimeLeft = () => (
  <View accessible style={styles.clock}>
    <Image source={clockIcon} tintColor={Colors.white} style={styles.clockIcon} />
    <Text maxFontSizeMultiplier={mostGrowth} style={styles.clockText}>
      {clockText(useRootTime())}
    </Text>
  </View>
);

const TimeToReview = () => (
  <Text style={[texts.body, styles.still]}>
    {`You still have ${clockText(useRootTime())} to review your answers or attempted questions.`}
  </Text>
);

type Props = PaletteProps & {
  attempted: number;
  unattempted: number;
  /** without it no card counts the marked questions */
  later?: number;
  /** a request runs: its outcome decides what comes next */
  isBusy: boolean;
  onClose: () => void;
  onFinish: () => void;
  /** above the counts: what chooses a section, which is busy while its answers are saved */
  children?: ReactNode;
};

/** All questions at a glance, and the way to hand the paper in. */
export const ReviewPage = ({
  attempted,
  unattempted,
  later,
  isBusy,
  onClose,
  onFinish,
  children,
  ...palette
}: Props) => {
  const total = palette.numbers.length;
  const share = {isCountOutOf: true, totalScore: total} as const;
  return (
    <>
      <HeaderBar source={backIcon} onPress={onClose} disabled={isBusy}>
        <Text
          accessibilityRole="header"
          maxFontSizeMultiplier={mostGrowth}
          style={[texts.heading, styles.title]}
        >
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
                {...share}
                scoreCount={attempted}
                scoreCountStyle={{color: Colors.themeSuccess}}
                textLarge="Attempted Questions"
                borderBottomStyle={{backgroundColor: Colors.themeSuccess}}
              />
              <QuizCountCard
                {...share}
                scoreCount={unattempted}
                scoreCountStyle={{color: Colors.error}}
                textLarge="Unattempted Questions"
                borderBottomStyle={{backgroundColor: '#FF5D5D'}}
              />
              {later !== undefined && (
                <QuizCountCard
                  {...share}
                  scoreCount={later}
                  scoreCountStyle={{color: Colors.themeWarning}}
                  textLarge="Review Later"
                  borderBottomStyle={{backgroundColor: Colors.themeWarning}}
                />
              )}
            </View>
            <TimeToReview />
            <QuestionPalette {...palette} />
          </>
        )}
      </ScrollView>
      <PageFoot style={styles.foot}>
        {isBusy ? (
          <ActivityIndicator color={Colors.primary} accessibilityLabel="Saving" />
        ) : (
          <PopupButtons no="Cancel" onNo={onClose} yes="Finish" onYes={onFinish} />
        )}
      </PageFoot>
    </>
  );
};

const styles = StyleSheet.create({
  title: {flex: 1, marginLeft: 6, color: Colors.white},
  clock: {flexDirection: 'row', alignItems: 'center', gap: 6},
  clockIcon: {width: 18, height: 18},
  clockText: {...texts.name, fontVariant: ['tabular-nums'], color: Colors.white},
  content: {padding: 16, gap: 12},
  cards: {flexDirection: 'row', flexWrap: 'wrap', margin: -5},
  still: {marginVertical: 6},
  foot: {
    minHeight: 66,
    justifyContent: 'center',
    paddingTop: 10,
    paddingBottom: 10,
    borderTopColor: Colors.line,
  },
});
