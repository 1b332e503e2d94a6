import {useState} from 'react';
import {Image, StyleSheet, Text, View} from 'react-native';

import pendingPicture from '@/Assets/Images/feePaymentPending.png';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {ShadowCard} from '@/components/forms/ShadowCard';
import type {FeeInstallmentwiseData} from '@/contract/fees';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {rupees} from '../cards/tones';
import {FeeDisclaimerModal} from './FeeDisclaimerModal';
import {holdsBack} from './feeRules';
import {OldDues} from '../cards/OldDues';

type Props = {
  heading: string;
  /** undefined when there is nothing to pay for */
  amount: number | undefined;
  /** the record behind it; it names dues of earlier years */
  data?: FeeInstallmentwiseData;
  /** the payer has to choose a gateway first */
  isMultiGateway?: boolean;
  selectedPaymentGateway?: boolean;
  termcondition?: string;
  /** stores the choice before the payment goes on */
  onPress: () => void;
};

/** What the choice comes to, and the way on to paying it. */
export const FeePayBox = ({heading, amount, data = {}, termcondition, onPress, ...more}: Props) => {
  const {isMultiGateway, selectedPaymentGateway} = more;
  const [isAsking, setIsAsking] = useState(false);
  const pay = () => {
    onPress();
    setIsAsking(true);
  };
  if (amount === undefined) {
    return (
      <ShadowCard cardWithShadowBoxStyle={styles.card}>
        <Text style={[texts.body, styles.center]}>No unpaid installments</Text>
      </ShadowCard>
    );
  }
  if (holdsBack(data.previous_amt, data)) {
    return <OldDues data={data} end=". Please pay that first" />;
  }
  return (
    <ShadowCard cardWithShadowBoxStyle={styles.card}>
      <View style={styles.row}>
        <View style={styles.sum}>
          <Text style={[texts.fact, styles.heading]}>{heading}</Text>
          <Text allowFontScaling={false} style={texts.figure}>
            {rupees(amount)}
          </Text>
        </View>
        <Image source={pendingPicture} resizeMode="contain" style={styles.picture} />
      </View>
      <PrimaryButton
        buttonTitle="Pay Now"
        disabled={amount <= 0 || (isMultiGateway && !selectedPaymentGateway)}
        onPress={pay}
        buttonStyle={styles.button}
        buttonTextStyle={styles.buttonText}
      />
      <FeeDisclaimerModal
        isModalVisible={isAsking}
        toggleModal={() => setIsAsking(false)}
        termcondition={termcondition}
      />
    </ShadowCard>
  );
};

const styles = StyleSheet.create({
  card: {gap: 12, padding: 16, marginBottom: 12},
  center: {textAlign: 'center'},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  // A long amount takes its room from the picture.
  picture: {flexShrink: 1, width: 90, height: 56},
  sum: {flexGrow: 1},
  heading: {color: Colors.errorText},
  button: {minHeight: 46},
  buttonText: {fontSize: 16},
});
