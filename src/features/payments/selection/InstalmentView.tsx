import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import {ShowAlert} from '@/components/popups/ShowAlert';
import {SingleChoicePopup} from '@/components/popups/SingleChoicePopup';
import {useIsInFront} from '@/components/states/useIsInFront';
import type {Amount} from '@/contract/fees';
import {numberOf} from '@/lib/numberOf';
import {lineColours} from '@/styling/colours';
import {texts} from '@/styling/texts';

import {FeeItemCard} from '../cards/FeeItemCard';
import {FineCard, PaidInstallmentTile} from '../cards/installmentCards';
import {Section} from '../cards/Section';
import {SelectBox} from '../cards/SelectBox';
import {rupees} from '../cards/tones';
import type {FeePage} from './feePages';
import {FeePayBox} from './FeePayBox';
import {
  amountToPay,
  chooseTemplate,
  shownFines,
  takeComponents,
  templateName,
  toggleInstallment,
} from './feeRules';
import {InstallmentSelectCard} from './InstallmentSelectCard';
import type {FeeState} from './useFeeRecord';
import type {Gateways} from './useGateways';

type Props = {
  fee: FeeState;
  page: FeePage;
  gateways: Gateways;
  storeFeeSelection: () => void;
  /** another pop-up stands over the page: the choice of a template waits */
  isCovered: boolean;
};

/** A sum that counts besides the instalments. */
const Extra = ({heading, name, amount}: {heading: string; name: string; amount?: Amount}) => (
  <Section title={heading}>
    <FeeItemCard title={name} amount={rupees(amount)} />
  </Section>
);

const None = ({text}: {text: string}) => (
  <View style={styles.none}>
    <Text style={texts.body}>{text}</Text>
  </View>
);

/** The fees by instalment: what is unpaid, to choose from, and everything that counts with it. */
export const InstalmentView = ({fee, page, gateways, storeFeeSelection, isCovered}: Props) => {
  const {record, setRecord} = fee;
  const amount = amountToPay(record, page);
  const templates = Object.keys(record.template_installment_data ?? {});
  const asksTemplate = templates.length > (page.skipsOnlyTemplate ? 1 : 0);
  const isTemplateWise = String(record.student_online_fee_mode) === '2' && asksTemplate;
  // Until one is chosen its list opens by itself: a sum of nothing looks as if all were paid.
  const [isChoosing, setIsChoosing] = useState<boolean>();
  const isInFront = useIsInFront();
  const {installment_array: open, paid_installment_array: paid} = record;
  const fines = shownFines(record, page);
  const hidesDetails = page.sumsComponents
    ? record.fee_component_wise_detail_hide
    : record.fee_detail_hide_in_online;

  const toggle = (place: number) => {
    const changed = toggleInstallment(record, place, page);
    return typeof changed === 'string' ? ShowAlert(changed) : setRecord(changed);
  };

  return (
    <>
      <FeePayBox
        heading="Due Fee"
        amount={amount}
        data={record}
        isMultiGateway={gateways.isOffered}
        selectedPaymentGateway={!!gateways.chosen?.name}
        termcondition={record.termcondition}
        onPress={storeFeeSelection}
      />
      {gateways.isOffered && (
        <Section
          title="Payment Gateway"
          action={
            gateways.options.length > 0 && (
              <SelectBox
                name="Payment Gateway"
                text={gateways.chosen?.name ?? 'Select Mode'}
                onPress={gateways.open}
              />
            )
          }
        >
          {!gateways.options.length && (
            <None text="The school has not named a way to pay online. Please contact the school." />
          )}
        </Section>
      )}
      {(isTemplateWise || amount !== undefined) && (
        <Section
          title="Unpaid Installment"
          action={
            isTemplateWise && (
              <SelectBox
                name="Template"
                text={record.template ? templateName(record.template) : 'Select Mode first'}
                onPress={() => setIsChoosing(true)}
              />
            )
          }
        >
          {!open.length && !isTemplateWise && <None text="No unpaid installments" />}
          {open.map((entry, place) => (
            <InstallmentSelectCard
              key={entry.installment_name}
              data={entry}
              fee_component_wise_detail_hide={hidesDetails}
              component_selection={record.component_selection}
              handleSelect={() => toggle(place)}
              handleSelectInner={changed => setRecord(takeComponents(record, place, changed, page))}
            />
          ))}
        </Section>
      )}
      {fines.length > 0 && (
        <Section title="Fine">
          {fines.map((fine, at) => (
            <FineCard key={at} data={fine} />
          ))}
        </Section>
      )}
      {hasName(record.imprest_fee_name) && !!numberOf(record.pending_imprest_amt) && (
        <Extra
          heading="Imprest Amount"
          name={String(record.imprest_fee_name ?? '-')}
          amount={record.pending_imprest_amt}
        />
      )}
      {page.countsAdvance && numberOf(record.total_advance_amt) > 0 && (
        <Extra heading="Advance Fee" name="Advance Fee" amount={record.total_advance_amt} />
      )}
      {page.countsAdvance &&
        !!numberOf(record.total_misc_due_amt) &&
        record.misc_fee_name !== '' && (
          <Extra
            heading="Miscellaneous fee"
            name={record.misc_fee_name ?? '-'}
            amount={record.total_misc_due_amt}
          />
        )}
      <Section title="Paid Installment">
        {paid?.length ? (
          paid.map((entry, at) => <PaidInstallmentTile key={at} data={entry} />)
        ) : (
          <None text="No paid installment found" />
        )}
      </Section>
      <SingleChoicePopup
        visible={isTemplateWise && (isChoosing ?? !record.template) && !isCovered && isInFront}
        title="Select Template"
        flatListData={templates.map(key => ({id: key, name: templateName(key)}))}
        selectedItem={record.template}
        onPressFlatlist={({id}) => {
          setRecord(chooseTemplate(record, id, page));
          setIsChoosing(undefined);
        }}
        onCancelButton={() => setIsChoosing(false)}
      />
    </>
  );
};

/** 0 and an empty text stand for no name. */
const hasName = (name: Amount | undefined) => name !== '' && numberOf(name) !== 0;

const styles = StyleSheet.create({
  none: {padding: 14, borderWidth: 1, borderRadius: 10, borderColor: lineColours.fee},
});
