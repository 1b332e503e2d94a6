import {StyleSheet, Text, View} from 'react-native';

import headerPicture from '@/Assets/Images/CommonIcon/team_leave_header_icon.png';
import {FormPage} from '@/components/forms/FormPage';
import {PageFoot} from '@/components/forms/PageFoot';
import {TextAreaField} from '@/components/forms/TextAreaField';
import {useForm} from '@/components/forms/useForm';
import {saysYes, useSending} from '@/components/forms/useSending';
import {HeaderWithOutIcon} from '@/components/headers/HeaderWithOutIcon';
import {DateTimeRow} from '@/components/text/DateTimeRow';
import {LiveText} from '@/components/text/LiveText';
import type {ApiReply} from '@/contract/common';
import type {DecisionId} from '@/contract/leave';
import {formatDay} from '@/lib/dates';
import type {AppNavigation} from '@/navigation/params';
import {texts} from '@/styling/texts';

import {LeaveCard, LeaveReason} from '../LeaveCard';
import {isUndecided, type ReviewedLeave} from './reviewedLeaves';

type Props = {
  navigation: AppNavigation;
  title?: string;
  leave: ReviewedLeave;
  placeholder: string;
  send: (statusid: DecisionId, remarks: string) => Promise<ApiReply | undefined>;
  /** takes the place of approving */
  onApprove?: () => void;
};

const notSent = 'Your decision was not sent.';

/** One request whole. While it is new, it can be approved or rejected with a remark, once. */
export const LeaveReview = ({navigation, title, leave, placeholder, send, onApprove}: Props) => {
  const {createdOn = '', reason, remark = ''} = leave;
  const isOpen = isUndecided(leave);
  const form = useForm({}, {initial: {remarks: remark}});
  const sending = useSending(
    ({remarks}: {remarks: string}, statusid: DecisionId = '2') => send(statusid, remarks),
    {isSent: saysYes, onSent: navigation.goBack},
  );
  return (
    <>
      <FormPage
        header={
          <HeaderWithOutIcon
            text3={title}
            source={headerPicture}
            onPress={() => navigation.goBack()}
          />
        }
        form={isOpen ? form : {...form, isChanged: false}}
        sending={sending}
        buttonTitle={isOpen ? 'Approve' : undefined}
        onPress={onApprove}
        cancelTitle="Reject"
        onCancel={() => void sending.run(form.values, '3')}
        busyTitle="Loading..."
        notSent={notSent}
      >
        <View style={styles.card}>
          <LeaveCard leave={leave}>
            <LeaveReason reason={reason}>
              <Text style={texts.fact}>{reason}</Text>
            </LeaveReason>
            <Text style={[texts.label, styles.below]}>Created On</Text>
            <DateTimeRow
              date={formatDay(createdOn, 'DD MMM, YY')}
              time={createdOn.split(' ').slice(1).join(' ')}
            />
            {!isOpen && (
              <>
                <Text style={[texts.label, styles.below]}>Remarks</Text>
                <Text style={texts.fact}>{remark || 'N/A'}</Text>
              </>
            )}
          </LeaveCard>
        </View>
        {isOpen && (
          <TextAreaField {...form.field('remarks')} label="Remarks" placeholder={placeholder} />
        )}
      </FormPage>
      {!isOpen && sending.refusal && (
        // The buttons have gone; their place tells why.
        <PageFoot>
          <Text style={styles.refusal}>{notSent}</Text>
          <LiveText style={styles.refusal}>{sending.refusal.text}</LiveText>
        </PageFoot>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  // The card of a list has margins of its own.
  card: {marginTop: -12, marginHorizontal: -16},
  below: {marginTop: 4},
  refusal: {...texts.error, textAlign: 'center'},
});
