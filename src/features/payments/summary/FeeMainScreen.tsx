import {StyleSheet, Text, View} from 'react-native';

import noFees from '@/Assets/Images/feePaymentPending.png';
import advanceIcon from '@/Assets/Images/Fees/advance.png';
import dueIcon from '@/Assets/Images/Fees/due.png';
import lateIcon from '@/Assets/Images/Fees/late.png';
import totalIcon from '@/Assets/Images/Fees/total.png';
import {IconButton} from '@/components/forms/IconButton';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {ProgressRing} from '@/components/lists/ProgressRing';
import {PageBody} from '@/components/states/PageBody';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {useLoad} from '@/components/states/useLoad';
import {useReturn} from '@/components/states/useReturn';
import type {FeeDashboard} from '@/contract/fees';
import {numberOf} from '@/lib/numberOf';
import type {ScreenProps} from '@/navigation/params';
import {useIsOpen} from '@/platform/useIsOpen';
import {useAppDispatch} from '@/Store/hooks';
import {useStudent} from '@/Store/people';
import {fees} from '@/Store/slices/fees';
import {lineColours} from '@/styling/colours';
import {mostGrowth} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {OldDues} from '../cards/OldDues';
import {rupees} from '../cards/tones';
import {fetchFeeData} from '../feesService';
import {useConfirmedPayments} from '../results/useConfirmedPayments';
import {AmountCard} from './AmountCard';

const Summary = ({data}: {data: FeeDashboard}) => (
  <>
    {numberOf(data.previous_amt) > 0 && <OldDues data={data} />}
    <Text accessibilityRole="header" style={texts.heading}>
      Summary
    </Text>
    <View style={styles.ring}>
      <ProgressRing
        value={numberOf(data.total_paid_amt) / numberOf(data.total_amt)}
        label="Paid Fee"
        size={180}
        thickness={12}
      >
        <Text
          allowFontScaling={false}
          style={String(data.total_paid_amt).length > 8 ? texts.heading : texts.figure}
        >
          {data.total_paid_amt}
        </Text>
        <Text maxFontSizeMultiplier={mostGrowth} style={texts.body}>
          Paid Fee*
        </Text>
      </ProgressRing>
    </View>
    <View style={styles.cards}>
      <AmountCard
        icon={totalIcon}
        tint={Colors.themeInfo}
        amount={rupees(data.total_payable_amt)}
        label="Total Fee*"
      />
      <AmountCard
        icon={dueIcon}
        tint={Colors.error}
        amount={rupees(data.total_due_amt)}
        label="Due Fee*"
      />
      <AmountCard
        icon={lateIcon}
        tint={Colors.themeWarning}
        amount={rupees(data.total_latefee_amt)}
        label="Late Fee"
      />
      <AmountCard
        icon={advanceIcon}
        tint={Colors.themeSuccess}
        {...(data.hide_advance_fee
          ? {amount: 'NA'}
          : {amount: rupees(data.total_advance_amt), label: 'Advance Fee'})}
      />
    </View>
    <Text style={texts.small}>
      * You can keep an eye and can pay the fees at the same time through school mobile app.
    </Text>
  </>
);

/** What the student's current school year costs, what is paid and what is due. */
export default function FeeMainScreen({navigation}: ScreenProps<'FeeMainScreen'>) {
  const dispatch = useAppDispatch();
  const {studentid} = useStudent();
  const confirmed = useConfirmedPayments();
  const {data, ...load} = useLoad(
    () => fetchFeeData({studentid}),
    [studentid, confirmed],
    reply => dispatch(fees.actions.setFeeData(reply?.data ?? {})),
  );
  useReturn(() => void load.reload({isQuiet: true}), useIsOpen());
  return (
    <View style={styles.page}>
      <ActionHeader heading={useFeatureTitle('fee')} navigation={navigation} />
      <View style={styles.fill}>
        <PageBody
          {...load}
          busyTitle="Getting Fee data…"
          data={data?.data}
          empty={{imgSource: noFees, heading: 'No fees to show'}}
          contentContainerStyle={styles.content}
        >
          {summary => <Summary data={summary} />}
        </PageBody>
      </View>
      <View style={styles.foot}>
        <IconButton
          buttonTitle="Fee Receipt"
          onPress={() => navigation.navigate('FeeReceipt')}
          buttonStyle={styles.button}
        />
        <PrimaryButton
          buttonTitle="Online Payment"
          onPress={() => navigation.navigate('OnlineFeeStallment')}
          buttonStyle={styles.button}
          buttonTextStyle={styles.buttonText}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white},
  fill: {flex: 1},
  content: {gap: 16, padding: 16, paddingBottom: 24},
  ring: {alignItems: 'center'},
  cards: {flexDirection: 'row', flexWrap: 'wrap', gap: 12},
  foot: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: lineColours.fee,
    backgroundColor: Colors.white,
  },
  button: {flex: 1, minWidth: 0, minHeight: 48, paddingHorizontal: 8},
  buttonText: {fontSize: 16},
});
