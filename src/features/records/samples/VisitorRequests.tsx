import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import phoneIcon from '@/Assets/Images/bluecall.png';
import walkingIcon from '@/Assets/Images/MeetingRemarks/walking.png';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {HeaderWithOutIcon} from '@/components/headers/HeaderWithOutIcon';
import {SearchLine} from '@/components/headers/SearchLine';
import {useSearchLine} from '@/components/headers/useSearchLine';
import {ListCard} from '@/components/lists/ListCard';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {StatusChip} from '@/components/lists/StatusChip';
import {TabRow} from '@/components/lists/TabRow';
import {ListBody} from '@/components/states/ListBody';
import {SampleNote} from '@/components/states/SampleNote';
import {IconText} from '@/components/text/IconText';
import {matchesText} from '@/lib/matchesText';
import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {RemarkPopup, type Decision} from './RemarkPopup';
import {lookOf, visitorRequests, type VisitorRequestRow} from './visitorSamples';

const twins = {
  MeetingRemarksMain: {title: 'Meeting Remarks', details: 'MeetingRemarksDetails'},
  AppointmentRemarkMain: {title: 'Appointment Remarks', details: 'AppointmentRemarkDetails'},
} as const;

type CardProps = {
  request: VisitorRequestRow;
  onPress?: () => void;
  /** renders the two buttons of a request that waits, in place of its status */
  onDecide?: (decision: Decision) => void;
};

const RequestCard = ({request, onPress, onDecide}: CardProps) => {
  const colours = lookOf(request.Status);
  return (
    <ListCard
      onPress={onPress}
      edge={onDecide ? undefined : colours.color}
      footer={
        onDecide && (
          <>
            <PrimaryButton
              buttonTitle="Reject"
              onPress={() => onDecide('Rejected')}
              buttonStyle={[styles.button, styles.quiet]}
              buttonTextStyle={styles.quietTitle}
            />
            <PrimaryButton
              buttonTitle="Approve"
              onPress={() => onDecide('Approved')}
              buttonStyle={styles.button}
            />
          </>
        )
      }
    >
      <View style={styles.top}>
        <ProfileImageView imageWidth={40} imageHeight={40} borderRadius={20} />
        <Text style={[texts.name, globalStyles.mainView]}>{request.Name}</Text>
        {!onDecide && <StatusChip text={request.Status} colours={colours} />}
      </View>
      <Text style={texts.fact}>Regarding: {request.Regarding}</Text>
      <View style={styles.facts}>
        <IconText icon={phoneIcon}>{request.PhoneNumber}</IconText>
        <IconText icon={walkingIcon}>{request.DatenTime}</IconText>
      </View>
    </ListCard>
  );
};

/** Sample requests of visitors, for meetings or for appointments: nothing here reaches the school. */
export default function VisitorRequests({
  navigation,
  route,
}: ScreenProps<'MeetingRemarksMain' | 'AppointmentRemarkMain'>) {
  const {title, details} = twins[route.name];
  const [tab, setTab] = useState(0);
  const [decision, setDecision] = useState<Decision>();
  const {search, line} = useSearchLine();
  // The detail page names the times of the visit, not its planned day.
  const open = ({DatenTime: _, ...request}: VisitorRequestRow) =>
    navigation.navigate(details, request);
  return (
    <View style={globalStyles.page}>
      <HeaderWithOutIcon text3={title} onPress={() => navigation.goBack()} />
      <SampleNote />
      <TabRow tabs={['All', 'Pending Confirmation']} selected={tab} onSelect={setTab} />
      <SearchLine {...line} placeholder="Enter Name" autoFocus>
        <Text accessibilityRole="header" style={texts.heading}>
          {tab ? 'Request of Visitors' : 'Visitors Request Status'}
        </Text>
      </SearchLine>
      <ListBody
        rows={visitorRequests.filter(request => matchesText(request, ['Name'], search))}
        hasRows
        sought={`${tab} ${search}`}
        renderRow={request =>
          tab ? (
            <RequestCard request={request} onDecide={setDecision} />
          ) : (
            <RequestCard request={request} onPress={() => open(request)} />
          )
        }
      />
      <RemarkPopup
        decision={decision}
        tellsBack={decision === 'Rejected' || route.name === 'AppointmentRemarkMain'}
        onClose={() => setDecision(undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  top: {flexDirection: 'row', alignItems: 'center', gap: 12},
  facts: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12},
  button: {flexGrow: 1, flexBasis: 0},
  quiet: {backgroundColor: '#E7E9EC'},
  quietTitle: {color: Colors.quietText},
});
