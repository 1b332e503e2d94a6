import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {Pressable, ScrollView, StyleSheet, Text, View} from 'react-native';

import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {BottomModal} from '@/components/popups/BottomModal';
import {ChoiceMark} from '@/components/popups/ChoiceMark';
import {HangingCard, PopupHeading} from '@/components/popups/HangingCard';
import {HtmlBody} from '@/components/text/HtmlBody';
import type {AppNavigation} from '@/navigation/params';
import {useAppDispatch} from '@/Store/hooks';
import {fees} from '@/Store/slices/fees';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

type Props = {isModalVisible: boolean; toggleModal: () => void; termcondition?: string};

/** The last step before the payment: the payer accepts the school's terms. */
export const FeeDisclaimerModal = ({isModalVisible, toggleModal, termcondition}: Props) => {
  const navigation = useNavigation<AppNavigation>();
  const dispatch = useAppDispatch();
  const [agrees, setAgrees] = useState(true);
  const [isReading, setIsReading] = useState(false);
  const toggleTerms = () => setIsReading(!isReading);
  const choose = (agreed: boolean) => {
    setAgrees(agreed);
    if (!agreed) {
      dispatch(fees.actions.setAmountToPay(null));
    }
  };
  const goOn = () => {
    navigation.navigate('PaymentDetails');
    toggleModal();
  };
  return (
    <BottomModal
      isModalVisible={isModalVisible}
      toggleModal={toggleModal}
      isCrossButtonActive
      label="Disclaimer"
    >
      <HangingCard>
        <View style={styles.content}>
          <Text accessibilityRole="header" style={[texts.heading, styles.title]}>
            Disclaimer
          </Text>
          <Text style={texts.body}>
            Kindly read the{'  '}
            <Text role="link" onPress={toggleTerms} style={texts.link}>
              Terms & Conditions
            </Text>{' '}
            for payment of fee before proceeding to make the payment. Clicking on agree will imply
            your acceptance of these Terms and Conditions.
          </Text>
          <View role="radiogroup" style={styles.choices}>
            {[false, true].map(agreed => (
              <Pressable
                key={String(agreed)}
                role="radio"
                aria-checked={agrees === agreed}
                onPress={() => choose(agreed)}
                style={styles.choice}
              >
                <ChoiceMark chosen={agrees === agreed} />
                <Text style={texts.body}>{agreed ? 'Agree' : 'Disagree'}</Text>
              </Pressable>
            ))}
          </View>
          <PrimaryButton
            buttonTitle="Continue"
            disabled={!agrees}
            onPress={goOn}
            buttonStyle={styles.button}
          />
        </View>
      </HangingCard>
      <BottomModal
        isModalVisible={isReading}
        toggleModal={toggleTerms}
        isCrossButtonActive
        label="Terms & Conditions"
      >
        <HangingCard scrolls>
          <ScrollView contentContainerStyle={styles.content}>
            <PopupHeading>Terms & Conditions</PopupHeading>
            <HtmlBody html={termcondition} />
          </ScrollView>
        </HangingCard>
      </BottomModal>
    </BottomModal>
  );
};

const styles = StyleSheet.create({
  content: {padding: 20},
  title: {marginBottom: 12, color: Colors.errorText},
  choices: {flexDirection: 'row', gap: 12, marginVertical: 12},
  choice: {flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, paddingRight: 16},
  button: {minHeight: 46},
});
