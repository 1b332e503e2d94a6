import {Image, ScrollView, StyleSheet, Text, View} from 'react-native';

import moneyPicture from '@/Assets/Images/Payslip/money_blue_background.png';
import downloadIcon from '@/Assets/Images/Payslip/payslip_download.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {ListCard} from '@/components/lists/ListCard';
import {ProgressRing} from '@/components/lists/ProgressRing';
import {ShowAlert} from '@/components/popups/ShowAlert';
import type {SalarySlip} from '@/contract/staffwork';
import type {ScreenProps} from '@/navigation/params';
import {openAddress} from '@/platform/openAddress';
import {getDomain} from '@/services/http/apiClient';
import {joined} from '@/services/http/createClient';
import {useAppSelector} from '@/Store/hooks';
import {mostGrowth} from '@/styling/responsive';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {headsOf, monthName, paidShare} from './slips';

const earned = Colors.themeSuccess;
const deducted = Colors.error;

const Heads = ({title, details}: {title: string; details: SalarySlip['earning_details']}) => (
  <ListCard
    header={
      <Text accessibilityRole="header" style={texts.name}>
        {title}
      </Text>
    }
  >
    {headsOf(details).map(([head, amount], place) => (
      <View key={place} style={styles.head}>
        <Text style={styles.headName}>{head}</Text>
        <Text style={texts.value}>₹{amount}</Text>
      </View>
    ))}
  </ListCard>
);

const Total = ({title, amount, colour}: {title: string; amount?: unknown; colour: string}) => (
  <View style={styles.total}>
    <Text style={[texts.fact, {color: colour}]}>{title}</Text>
    <Text style={texts.name}>₹{String(amount ?? '')}</Text>
  </View>
);

/** One payslip: what was earned, what was deducted, and the way to its file. */
export default function PayslipDetails({navigation, route}: ScreenProps<'PayslipDetails'>) {
  const {data, Salary_Months} = route.params;
  const domain = useAppSelector(getDomain);
  const month = monthName(Salary_Months, data.monthid);
  const open = async () => {
    const path = data.salaryslipdownload;
    if (!path || !(await openAddress(joined(domain, path)))) {
      ShowAlert('Can not open now!! try Again later');
    }
  };
  return (
    <View style={globalStyles.page}>
      <BlueHeader heading="Payslip Detail" navigation={navigation} />
      <ScrollView contentContainerStyle={styles.page}>
        <Text style={styles.intro}>
          You have earned gross pay of{' '}
          <Text style={texts.heading}>
            {'\n'}
            {month} month
          </Text>
        </Text>
        <ListCard isRow>
          <Image source={moneyPicture} style={styles.picture} />
          <Text style={styles.headName}>
            {month} {data.yearid}
          </Text>
          <PictureButton
            name="Download payslip"
            source={downloadIcon}
            size={28}
            onPress={() => void open()}
          />
        </ListCard>
        <View style={styles.ring}>
          <ProgressRing
            value={paidShare(data)}
            label="Paid share of the earnings"
            colour={earned}
            ground="#D6E5FF"
            size={200}
            thickness={20}
          >
            <Text maxFontSizeMultiplier={mostGrowth} style={texts.title}>
              ₹{data.totalpaidmonthlysalary}
            </Text>
            <Text maxFontSizeMultiplier={mostGrowth} style={texts.detail}>
              Gross Pay
            </Text>
          </ProgressRing>
        </View>
        <View style={styles.totals}>
          <Total title="Earnings" amount={data.totalearningsalarymonthly} colour={earned} />
          <Total title="Deductions" amount={data.totaldeductiblemonthly} colour={deducted} />
        </View>
        <Heads title="Earning" details={data.earning_details} />
        <Heads title="Deductions" details={data.deduction_details} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {paddingTop: 16, paddingBottom: 24},
  intro: {...texts.body, paddingHorizontal: 16},
  picture: {width: 44, height: 44},
  ring: {alignItems: 'center', paddingVertical: 24},
  totals: {flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 30},
  total: {flex: 1, alignItems: 'center', gap: 2},
  head: {flexDirection: 'row', justifyContent: 'space-between', gap: 16, paddingVertical: 2},
  headName: {...texts.body, flex: 1},
});
