import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import noFees from '@/Assets/Images/feePaymentPending.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {PageBody} from '@/components/states/PageBody';
import {useLoad} from '@/components/states/useLoad';
import {useReturn} from '@/components/states/useReturn';
import type {ListedInstallment} from '@/contract/fees';
import {sameId} from '@/lib/sameId';
import type {ScreenProps} from '@/navigation/params';
import {useAppDispatch, useAppSelector} from '@/Store/hooks';
import {useStudent} from '@/Store/people';
import {fees} from '@/Store/slices/fees';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {FineCard, PaidInstallmentTile} from '../cards/installmentCards';
import {Section} from '../cards/Section';
import {SelectBox} from '../cards/SelectBox';
import {SessionSelectModal} from '../cards/SessionSheet';
import {useSession} from '../cards/useSession';
import {fetchFeeData, fetchInstallments} from '../feesService';
import {useConfirmedPayments} from '../results/useConfirmedPayments';
import {FeePayBox} from '../selection/FeePayBox';
import {orderRefusal} from '../selection/feeRules';
import {readInstallments, selectionOfTicked} from './listRules';
import {UnpaidInstallmentCard} from './UnpaidInstallmentCard';

const {setFeeData, setInstallments, setInstallmentsArray} = fees.actions;
const {setSelectedInstallmentsStore, setSelectedFeeData} = fees.actions;

/** The instalments of a school year as a plain list, to tick and pay. Nothing opens it: `OnlineFeeStallment` does this. */
export default function OnlineFeePayment({navigation}: ScreenProps<'OnlineFeePayment'>) {
  const dispatch = useAppDispatch();
  const {studentid, studentprofileid} = useStudent();
  const {session, year: academicyearid, chooseSession} = useSession();
  const confirmed = useConfirmedPayments();
  const {data, ...load} = useLoad(
    async () => {
      const [list, summary] = await Promise.all([
        fetchInstallments({academicyearid, studentid, studentprofileid}),
        fetchFeeData({studentid}),
      ]);
      const raw = list?.data ?? {};
      return {raw, ...readInstallments(raw), summary: summary?.data ?? {}};
    },
    [academicyearid, studentprofileid, confirmed],
    ({raw, installments, summary}) => {
      dispatch(setFeeData(summary));
      dispatch(setInstallments(raw));
      dispatch(setInstallmentsArray(installments));
      dispatch(setSelectedInstallmentsStore([]));
    },
  );
  useReturn(() => void load.reload());

  const stored = useAppSelector(state => state.fees.installmentsArray);
  const due = stored.filter(({status}) => status === 'due');
  const ticked = due.filter(entry => entry.isSelected);
  const selection = selectionOfTicked(ticked, data?.fines ?? []);
  const [choosesSession, setChoosesSession] = useState(false);
  const toggleSessions = () => setChoosesSession(!choosesSession);

  const tick = (entry: ListedInstallment, place: number) => {
    const refusal = orderRefusal(due, place, 'Previous');
    if (refusal) {
      return ShowAlert(refusal);
    }
    const list = stored.map(each =>
      sameId(each.id, entry.id) ? {...each, isSelected: !each.isSelected} : each,
    );
    dispatch(setInstallmentsArray(list));
    dispatch(setSelectedInstallmentsStore(list.filter(each => each.isSelected)));
  };

  return (
    <View style={styles.page}>
      <ActionHeader heading="Online Fee Payment" navigation={navigation} />
      <View style={styles.top}>
        <Section
          title="Pay Fee"
          action={
            <SelectBox
              name="Session"
              text={session?.name ?? 'Select Session'}
              onPress={toggleSessions}
            />
          }
        >
          <Text style={texts.body}>You can pay your fee payments.</Text>
        </Section>
      </View>
      <PageBody
        {...load}
        // What stood here before a failure may have been paid since.
        data={load.failure ? undefined : data}
        empty={{imgSource: noFees, heading: 'No fees to show'}}
        contentContainerStyle={styles.content}
      >
        {({fines}) => (
          <>
            <Section title="Unpaid Installment">
              {due.map((entry, place) => (
                <UnpaidInstallmentCard
                  key={entry.id}
                  data={entry}
                  academicyearid={academicyearid}
                  handleSelect={() => tick(entry, place)}
                />
              ))}
            </Section>
            <Section title="Fine">
              {fines.map((fine, at) => (
                <FineCard key={at} data={fine} />
              ))}
            </Section>
            <FeePayBox
              heading="Total Amount"
              amount={selection.amount}
              onPress={() => dispatch(setSelectedFeeData({...selection, academicyearid}))}
            />
            <Section title="Paid Installment">
              {stored
                .filter(({status}) => status === 'paid')
                .map(entry => (
                  <PaidInstallmentTile key={entry.id} data={entry} />
                ))}
            </Section>
          </>
        )}
      </PageBody>
      <SessionSelectModal
        isModalVisible={choosesSession}
        toggleModal={toggleSessions}
        setSelectedSession={chooseSession}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white},
  top: {padding: 16, paddingBottom: 0},
  content: {gap: 14, padding: 16, paddingBottom: 30},
});
