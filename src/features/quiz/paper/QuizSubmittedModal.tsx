/*
 * Covers the page with a notice once the paper is submitted, and offers one button. PageLayer
 * takes the phone's back button while the page is in front, so the student leaves through toggle,
 * which PaperPage sets to go home. When not visible it renders nothing, which also unmounts the
 * layer and its hold on the back button.
 */
import {Image, StyleSheet, Text} from 'react-native';

import submittedPicture from '@/Assets/Images/quizSubmitted.png';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {HangingCard} from '@/components/popups/HangingCard';
import {LiveText} from '@/components/text/LiveText';
import {backdropColours} from '@/styling/colours';
import {mostGrowth} from '@/styling/responsive';
import {texts} from '@/styling/texts';

import {PageLayer} from './PageLayer';

/**
 * subName goes straight into the sentence, and PaperPage passes '' for a paper without a name.
 */
type Props = {isModalVisible: boolean; subName: string; toggle: () => void};

/** The school has the paper; only "Okay" leads on. */
export const QuizSubmittedModal = ({isModalVisible, subName, toggle}: Props) =>
  isModalVisible && (
    <PageLayer label="Quiz Submitted" style={styles.backdrop}>
      <HangingCard style={styles.card}>
        <Image source={submittedPicture} resizeMode="contain" style={styles.picture} />
        <Text
          accessibilityRole="header"
          maxFontSizeMultiplier={mostGrowth}
          style={[texts.figure, styles.heading]}
        >
          {'Quiz\nSubmitted'}
        </Text>
        <LiveText style={[texts.body, styles.text]}>
          {`Your ${subName} quiz has been submitted Successfully.`}
        </LiveText>
        <PrimaryButton buttonTitle="Okay" onPress={toggle} buttonStyle={styles.button} />
      </HangingCard>
    </PageLayer>
  );

/**
 * The backdrop centres the card vertically, and its padding of 10 keeps the card off the screen's
 * edges.
 */
const styles = StyleSheet.create({
  backdrop: {justifyContent: 'center', padding: 10, backgroundColor: backdropColours.usual},
  card: {padding: 24},
  picture: {alignSelf: 'center', width: 200, height: 140},
  heading: {marginVertical: 12, textAlign: 'center'},
  text: {marginBottom: 20, textAlign: 'center'},
  button: {alignSelf: 'center', minWidth: 160, minHeight: 46},
});
