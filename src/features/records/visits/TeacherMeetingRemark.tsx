import {useState} from 'react';
import {Text, View} from 'react-native';

import {useSending} from '@/components/forms/useSending';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {SearchLine} from '@/components/headers/SearchLine';
import {useSearchLine} from '@/components/headers/useSearchLine';
import {TabRow} from '@/components/lists/TabRow';
import {ListBody} from '@/components/states/ListBody';
import {LoadingModal} from '@/components/states/LoadingModal';
import {useLoad} from '@/components/states/useLoad';
import {useReloadOnReturn} from '@/components/states/useReturn';
import type {VisitorMeeting} from '@/contract/admin';
import {matchesText} from '@/lib/matchesText';
import {sameId} from '@/lib/sameId';
import type {ScreenProps} from '@/navigation/params';
import {showDialog} from '@/platform/alert';
import {useEmployee} from '@/Store/people';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';

import {MeetingCard} from './MeetingCard';
import {fetchTeacherMeetingRemarks, UpdateVisitorMeetingStatus} from './meetingRemarksService';
import {decisions, isPending, type Decision} from './meetings';

/** Each type of request has ids of its own. */
const isSameMeeting = (one: VisitorMeeting, other: VisitorMeeting) =>
  sameId(one.id, other.id) && one.type === other.type;

/** Visitors who ask the employee for a meeting: those who wait are approved or rejected here. */
export default function TeacherMeetingRemark({navigation}: ScreenProps<'TeacherMeetingRemark'>) {
  const {employeeId: employeeid} = useEmployee();
  // What was decided stands in the list at once, until a list has come that was asked for later.
  const [decided, setDecided] = useState<VisitorMeeting[]>([]);
  const {data, ...load} = useLoad(
    () => fetchTeacherMeetingRemarks(employeeid),
    [employeeid],
    () => setDecided([]),
  );
  // The box of a request begins with the newest remarks.
  useReloadOnReturn(load);
  const [tab, setTab] = useState(0);
  const {search, line} = useSearchLine();
  const openTab = (next: number) => {
    setTab(next);
    line.setIsOpen(false);
  };

  const sending = useSending(
    async (meeting: VisitorMeeting, decision: Decision) => {
      const {statusid} = decisions[decision];
      const sent = {...meeting, employeeid, statusid};
      const reply = await UpdateVisitorMeetingStatus(sent).catch(async (failure: unknown) => {
        // Only the answer may have got lost. Nothing is decided again before the school's list tells.
        const fresh = await load.reload({isAnew: true});
        const {statusid: held} =
          fresh?.visitor_array?.find(one => isSameMeeting(one, meeting)) ?? {};
        if (sameId(held, statusid)) {
          return {code: 200};
        }
        throw failure;
      });
      if (reply?.code === 200) {
        setDecided(before => [...before, {...meeting, ...decisions[decision]}]);
        void load.reload({isQuiet: true});
      }
      return reply;
    },
    {
      isSent: reply => reply?.code === 200,
      onSent: () =>
        showDialog({
          title: 'Response Updation',
          message: 'Successfully Saved',
          buttons: [{text: 'OK', onPress: () => openTab(0)}],
        }),
      onRefused: message => showDialog({message}),
    },
  );

  const meetings = (data?.visitor_array ?? []).map(
    meeting => decided.find(one => isSameMeeting(one, meeting)) ?? meeting,
  );
  const ofTab = tab ? meetings.filter(isPending) : meetings;
  const open = (meeting: VisitorMeeting) =>
    navigation.navigate('MeetingRemarkDetail', {navigationData: {...meeting, employeeid}});
  return (
    <View style={globalStyles.page}>
      <BlueHeader heading="Meeting Remarks" navigation={navigation} />
      <SearchLine {...line} placeholder="Search Here" autoFocus>
        <Text accessibilityRole="header" style={texts.heading}>
          All Meeting Remarks
        </Text>
      </SearchLine>
      <TabRow tabs={['All', 'Pending Confirmation']} selected={tab} onSelect={openTab} />
      <ListBody
        {...load}
        rows={ofTab.filter(meeting => matchesText(meeting, ['name'], search))}
        hasRows={meetings.length > 0}
        sought={`${tab} ${search}`}
        renderRow={meeting =>
          tab ? (
            <MeetingCard
              meeting={meeting}
              onDecide={decision => void sending.run(meeting, decision)}
            />
          ) : (
            <MeetingCard meeting={meeting} onPress={() => open(meeting)} />
          )
        }
        empty={{message: 'No Data Found'}}
      />
      <LoadingModal isModalVisible={sending.busy} />
    </View>
  );
}
