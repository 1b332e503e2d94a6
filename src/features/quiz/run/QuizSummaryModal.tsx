import {ImageBackground, StyleSheet, Text, View} from 'react-native';

import {BottomModal} from '@/components/popups/BottomModal';
import {HangingCard} from '@/components/popups/HangingCard';
import {PopupButtons} from '@/components/popups/PopupButtons';
import {texts} from '@/styling/texts';
import {useCurrentTheme} from '@/styling/theme';
import {Colors} from '@/styling/variables';

import {clockText, useRootTime} from './rootTime';

type Props = {
  isModalVisible: boolean;
  toggleModal: () => void;
  answeredCount: number;
  notAnsweredCount: number;
  reviewLaterCount: number;
  notVisitedCount: number;
  onPressReviewBtn: () => void;
};

const Clock = () => <Text style={[texts.figure, styles.time]}>{clockText(useRootTime())}</Text>;

/** Where the student stands, before a last look or the end. */
export const QuizSummaryModal = ({
  isModalVisible,
  toggleModal,
  answeredCount,
  notAnsweredCount,
  reviewLaterCount,
  notVisitedCount,
  onPressReviewBtn,
}: Props) => {
  const {Images} = useCurrentTheme();
  const cells: [string, number, string][] = [
    ['Answered', answeredCount, Colors.themeSuccess],
    ['Not Answered', notAnsweredCount, Colors.error],
    ['Review Later', reviewLaterCount, Colors.themeWarning],
    ['Not Visited', notVisitedCount, '#0F264180'],
  ];
  return (
    <BottomModal
      isModalVisible={isModalVisible}
      toggleModal={toggleModal}
      isCrossButtonActive
      label="Summary"
    >
      <HangingCard style={styles.card}>
        <ImageBackground source={Images.quizTimerBanner} resizeMode="cover" style={styles.banner}>
          <Text style={[texts.fact, styles.remaining]}>Remaining Time</Text>
          <Clock />
        </ImageBackground>
        <View style={styles.cells}>
          {cells.map(([name, count, color]) => (
            <View key={name} accessible style={styles.cell}>
              <Text style={[texts.figure, {color}]}>{count}</Text>
              <Text style={styles.name}>{name}</Text>
              <View style={[styles.bar, {backgroundColor: color}]} />
            </View>
          ))}
        </View>
        <Text style={[texts.body, styles.warning]}>
          You cannot edit your response when you are finished.
        </Text>
        <PopupButtons no="Resume" onNo={toggleModal} yes="Review" onYes={onPressReviewBtn} />
      </HangingCard>
    </BottomModal>
  );
};

const styles = StyleSheet.create({
  card: {padding: 16},
  banner: {overflow: 'hidden', alignItems: 'center', padding: 16, borderRadius: 8},
  remaining: {color: Colors.white},
  time: {fontVariant: ['tabular-nums'], color: Colors.white},
  cells: {flexDirection: 'row', flexWrap: 'wrap', marginTop: 10},
  cell: {width: '50%', alignItems: 'center', paddingVertical: 10, gap: 4},
  name: {...texts.fact, textAlign: 'center'},
  bar: {width: 36, height: 4, borderRadius: 2},
  warning: {marginVertical: 14, textAlign: 'center'},
});
