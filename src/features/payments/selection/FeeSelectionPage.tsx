import {useState} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';

import noFees from '@/Assets/Images/feePaymentPending.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {SingleChoicePopup} from '@/components/popups/SingleChoicePopup';
import {IllustrationMessage} from '@/components/states/IllustrationMessage';
import {LoadingModal} from '@/components/states/LoadingModal';
import {messages} from '@/components/states/messages';
import {numberOf} from '@/lib/numberOf';
import type {AppNavigation} from '@/navigation/params';
import {useAppDispatch} from '@/Store/hooks';
import {fees} from '@/Store/slices/fees';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {Section} from '../cards/Section';
import {SelectBox} from '../cards/SelectBox';
import {SessionSelectModal} from '../cards/SessionSheet';
import {writtenAmount} from './amounts';
import {CustomAmountView} from './CustomAmountView';
import type {FeePage} from './feePages';
import {isCustomAmount, selectionOf} from './feeRules';
import {PreviousFeesModal} from './InfoModal';
import {InstalmentView} from './InstalmentView';
import {useFeeRecord} from './useFeeRecord';
import {useGateways} from './useGateways';

const noPayment = {...messages.failed, imgSource: noFees, heading: 'No online payment'};

type Props = {page: FeePage; navigation: AppNavigation};

/** Where one chooses what to pay, in the way that the school's fee record allows. */
export const FeeSelectionPage = ({page, navigation}: Props) => {
  const dispatch = useAppDispatch();
  const fee = useFeeRecord(page);
  const {record, session} = fee;
  const gateways = useGateways(record, page);
  const [choosesSession, setChoosesSession] = useState(false);
  const [knowsOldDues, setKnowsOldDues] = useState(false);
  const announces = page.announcesOldDues && !knowsOldDues && numberOf(record.previous_amt) > 0;
  const toggleSessions = () => setChoosesSession(!choosesSession);

  const storeFeeSelection = () => {
    dispatch(
      fees.actions.setSelectedFeeData({
        ...selectionOf(record, page),
        academicyearid: fee.academicyearid,
        custom_amount: writtenAmount(fee.customAmount),
        ...(page.offersGateways && {
          selectedPaymentGatewayId: gateways.chosen?.id,
          isMultiGateway: gateways.isOffered,
        }),
      }),
    );
  };

  const isCustom = isCustomAmount(record);
  const hasOldDues = [record.previous_amt, record.last_year_amount].some(due => numberOf(due) > 0);
  // Whoever has gone to another year finds its name and the way back, whatever is due.
  const isElsewhere = !fee.isCurrentYear;
  const hasSessions = isElsewhere || page.announcesOldDues || !isCustom || hasOldDues;
  const isSessionFixed =
    !isElsewhere && page.offersGateways && !isCustom && !!record.ignore_previous_year_fee;
  return (
    <View style={styles.page}>
      <ActionHeader heading="Online Fee Payment" navigation={navigation} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Section
          title={isCustom ? 'Pay Fee' : 'Fee Payment'}
          action={
            hasSessions && (
              <SelectBox
                name="Session"
                text={session?.name ?? 'Select Session'}
                onPress={isSessionFixed ? undefined : toggleSessions}
              />
            )
          }
        >
          {isCustom && <Text style={texts.body}>You can pay your fee payments.</Text>}
        </Section>
        {fee.problem ? (
          <IllustrationMessage
            {...(fee.isNotice ? noPayment : messages.failed)}
            subheading={fee.problem}
            btnOnPress={fee.reload}
          />
        ) : !fee.hasRecord ? null : isCustom ? (
          <CustomAmountView fee={fee} page={page} storeFeeSelection={storeFeeSelection} />
        ) : (
          <InstalmentView
            key={fee.academicyearid}
            fee={fee}
            page={page}
            gateways={gateways}
            storeFeeSelection={storeFeeSelection}
            isCovered={announces || choosesSession || gateways.isOpen}
          />
        )}
      </ScrollView>
      <SessionSelectModal
        isModalVisible={choosesSession}
        toggleModal={toggleSessions}
        setSelectedSession={fee.onSessionChosen}
      />
      <SingleChoicePopup
        visible={gateways.isOpen}
        title="Select Payment Gateway"
        flatListData={gateways.options}
        selectedItem={gateways.chosen?.id}
        onPressFlatlist={gateways.choose}
        onCancelButton={gateways.close}
      />
      <PreviousFeesModal isModalVisible={announces} toggleModal={() => setKnowsOldDues(true)} />
      <LoadingModal isModalVisible={fee.busy} title="Getting Fee data…" canLeave />
    </View>
  );
};

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white},
  content: {gap: 14, padding: 16, paddingBottom: 30},
});
