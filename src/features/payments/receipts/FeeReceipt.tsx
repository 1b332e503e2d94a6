/*
 * Lists the receipts of the chosen school year and lets the payer switch to another. The session
 * gives the year, useLoad fetches its receipts, and the reply goes to the store together with the
 * year it belongs to. The list is drawn from the store, and only while that year matches the
 * chosen one. Choosing in the sheet changes the session, which starts the next load.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import noReceipts from '@/Assets/Images/EmptyReports.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {Separator} from '@/components/headers/Separator';
import {ListBody} from '@/components/states/ListBody';
import {useLoad} from '@/components/states/useLoad';
import {sameId} from '@/lib/sameId';
import type {ScreenProps} from '@/navigation/params';
import {useAppDispatch, useAppSelector} from '@/Store/hooks';
import {useStudent} from '@/Store/people';
import {fees} from '@/Store/slices/fees';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors} from '@/styling/variables';

import {SelectBox} from '../cards/SelectBox';
import {ReceiptSessionModal} from '../cards/SessionSheet';
import {useSession} from '../cards/useSession';
import {fetchReceipts} from '../feesService';
import {useConfirmedPayments} from '../results/useConfirmedPayments';
import {FeeReceiptCard} from './FeeReceiptCard';

/** The receipts of one school year. */
export default function FeeReceipt({navigation}: ScreenProps<'FeeReceipt'>) {
  const dispatch = useAppDispatch();
  const {studentprofileid} = useStudent();
  const {session, hasChosen, chooseSession} = useSession();
  const year = session?.id ?? '';
  const {receipts, receiptsYear} = useAppSelector(state => state.fees);
  const confirmed = useConfirmedPayments();
  // With neither a session nor a choice made, nothing is asked, and the missing reply is stored as
  // an empty list. A confirmed payment is among the dependencies because it may bring a new
  // receipt.
  const load = useLoad(
    async () =>
      session || hasChosen
        ? fetchReceipts({academicyearid: session?.id, studentprofileid})
        : undefined,
    [year, hasChosen, studentprofileid, confirmed],
    reply => {
      dispatch(fees.actions.setReceipts(reply?.data ?? []));
      // Stored after the receipts: the other way round, the old year's receipts would for a moment
      // carry the new year's mark and pass the check on rows.
      dispatch(fees.actions.setReceiptsYear(year));
    },
  );
  const [isChoosing, setIsChoosing] = useState(false);
  const toggleSessions = () => setIsChoosing(!isChoosing);
  // Choosing the year that is already open changes no dependency of the load, so callFunction
  // reloads by hand in that case only. Another year loads by itself and is not asked for twice.
  return (
    <View style={styles.page}>
      <ActionHeader heading="Fee Receipt" navigation={navigation} />
      <View style={[styles.top, useLargeLetters() && styles.column]}>
        <Text style={[texts.body, styles.intro]}>Download your fee receipt at anytime.</Text>
        <SelectBox
          name="Session"
          text={session?.name ?? 'Select Session'}
          onPress={toggleSessions}
        />
      </View>
      <ListBody
        busy={load.busy}
        failure={load.failure}
        reload={load.reload}
        rows={sameId(receiptsYear, year) ? receipts : []}
        renderRow={receipt => <FeeReceiptCard data={receipt} />}
        ItemSeparatorComponent={Separator}
        empty={{
          imgSource: noReceipts,
          heading: 'No Fee Receipts!',
          subheading: 'What you’re looking for hasn’t been added yet, so check back soon.',
        }}
      />
      <ReceiptSessionModal
        isModalVisible={isChoosing}
        toggleModal={toggleSessions}
        setSelectedSession={chooseSession}
        callFunction={chosen => sameId(chosen?.id, session?.id) && void load.reload()}
      />
    </View>
  );
}

/**
 * The column style stands after top in the array, so with large letters it overrides the row's
 * direction and alignment.
 */
const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white},
  top: {flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16},
  column: {flexDirection: 'column', alignItems: 'flex-start'},
  intro: {flexGrow: 1, flexShrink: 1},
});
