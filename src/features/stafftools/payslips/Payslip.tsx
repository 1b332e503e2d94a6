import {useState} from 'react';
import {Image, StyleSheet, Text, View} from 'react-native';

import arrowIcon from '@/Assets/Images/arrow-right-icon.png';
import blueMoney from '@/Assets/Images/Payslip/money_blue_background.png';
import greenMoney from '@/Assets/Images/Payslip/money_green_background.png';
import redMoney from '@/Assets/Images/Payslip/money_red_background.png';
import noSlips from '@/Assets/Images/remarkNoDataFound.png';
import {FilterButtonView} from '@/components/forms/FilterButtonView';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {ListCard} from '@/components/lists/ListCard';
import {YearSheet} from '@/components/popups/YearSheet';
import {ListBody} from '@/components/states/ListBody';
import {useLoad} from '@/components/states/useLoad';
import type {Id} from '@/contract/common';
import {fetchSalaryDetail} from '@/features/payments/wallet/walletService';
import {sameId} from '@/lib/sameId';
import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';

import {activeYear, monthName} from './slips';

const pictures = [blueMoney, greenMoney, redMoney];

const empty = {
  imgSource: noSlips,
  heading: 'Payslip Not Found',
  subheading: 'What you are looking for has not been added yet , so please check back soon',
};

/** The signed-in employee's payslips of one salary year. */
export default function Payslip({navigation}: ScreenProps<'Payslip'>) {
  const {salaryyearlist = [], salarymonthlist} = useEmployee();
  const [applied, setApplied] = useState<Id>();
  const [isFiltering, setIsFiltering] = useState(false);
  const year = applied ?? activeYear(salaryyearlist)?.id;
  const load = useLoad(
    async () => (year === undefined ? undefined : fetchSalaryDetail(year)),
    [year],
  );
  const yearName = salaryyearlist.find(({id}) => sameId(id, year))?.name;
  return (
    <View style={globalStyles.page}>
      <BlueHeader heading="Payslips" navigation={navigation} />
      <View style={styles.line}>
        <Text accessibilityRole="header" style={styles.title}>
          Monthly Pay Slip
        </Text>
        <FilterButtonView
          filterText={yearName && `Filter: ${yearName}`}
          onPress={() => setIsFiltering(true)}
        />
      </View>
      <ListBody
        {...load}
        rows={load.data?.data?.salary_slip_data}
        renderRow={(slip, place) => (
          <ListCard
            isRow
            onPress={() =>
              navigation.navigate('PayslipDetails', {data: slip, Salary_Months: salarymonthlist})
            }
          >
            <Image source={pictures[place % 3]} style={styles.picture} />
            <View style={styles.facts}>
              <Text style={texts.name}>{monthName(salarymonthlist, slip.monthid)}</Text>
              <Text style={texts.value}>₹{slip.totalpaidsalary}</Text>
            </View>
            <Image source={arrowIcon} resizeMode="contain" style={styles.arrow} />
          </ListCard>
        )}
        empty={empty}
      />
      <YearSheet
        isModalVisible={isFiltering}
        toggleModal={() => setIsFiltering(!isFiltering)}
        years={salaryyearlist}
        year={year}
        setYear={setApplied}
        reload={load.reload}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingTop: 12,
    paddingHorizontal: 16,
  },
  title: {...texts.heading, flex: 1},
  picture: {width: 44, height: 44},
  // With large letters the amount stands below its month.
  facts: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  arrow: {width: 14, height: 14},
});
