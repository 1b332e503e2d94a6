import dayjs from 'dayjs';
import {useState} from 'react';
import {View} from 'react-native';

import plusIcon from '@/Assets/Images/plus-white-icon.png';
import {FloatingButton, roomForButton} from '@/components/forms/FloatingButton';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {TabPages} from '@/components/lists/TabPages';
import {LoadingModal} from '@/components/states/LoadingModal';
import {useLoad} from '@/components/states/useLoad';
import {usePolling} from '@/components/states/usePolling';
import {useReturn} from '@/components/states/useReturn';
import type {StaffSessionRecord} from '@/contract/liveclasses';
import {serverDay} from '@/lib/dates';
import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';
import {globalStyles} from '@/styling/shared';

import {SessionList} from './SessionList';
import {fetchTeacherEconnectDetails} from './sessionService';
import {completedOf, isLive, todayOf} from './sessionTimes';
import {UpcomingSessions} from './UpcomingSessions';
import {useJoinSession} from './useJoinSession';

const tabs = ['Today', 'Upcoming', 'Completed'];
const [today, upcoming] = [0, 1];

/** The online sessions of an employee; one that runs can be joined. */
export default function TeacherEconnectList({navigation}: ScreenProps<'TeacherEconnectList'>) {
  const {employeeId} = useEmployee();
  const [tab, setTab] = useState(today);
  const [sessions, setSessions] = useState<readonly StaffSessionRecord[]>([]);
  const {data: _, ...load} = useLoad(
    () => fetchTeacherEconnectDetails(employeeId, serverDay(new Date())),
    [],
    ({data}) =>
      // An answer without the list says nothing of it.
      data?.e_connect_teacher_array && setSessions(data.e_connect_teacher_array),
  );
  const refresh = () => load.reload({isQuiet: true});
  usePolling(refresh, load.busy ? null : 15_000);
  useReturn(wasSent => void load.reload({isQuiet: !wasSent}), tab !== upcoming);
  // A class begins by the clock, also while no request comes through.
  const [now, setNow] = useState(dayjs);
  usePolling(() => setNow(dayjs()), 5_000);

  const joining = useJoinSession();
  const liveIds = sessions.filter(session => isLive(session, now)).map(({id}) => id);
  return (
    <View style={globalStyles.page}>
      <BlueHeader heading="E-Connect" navigation={navigation} />
      <TabPages tabs={tabs} selected={tab} onSelect={setTab}>
        <SessionList
          {...load}
          rows={todayOf(sessions, now)}
          liveIds={liveIds}
          onJoin={joining.run}
          contentContainerStyle={roomForButton}
        />
        <UpcomingSessions
          isOpen={tab === upcoming}
          onJoin={joining.run}
          onEdit={session =>
            navigation.navigate('TeacherCreateEconnect', {navigationData: session, paramsid: 1})
          }
        />
        <SessionList {...load} rows={completedOf(sessions, now)} onJoin={joining.run} />
      </TabPages>
      {tab === today && (
        <FloatingButton
          name="New session"
          source={plusIcon}
          onPress={() => navigation.navigate('TeacherCreateEconnect', {paramsid: 2})}
        />
      )}
      <LoadingModal isModalVisible={joining.busy} title="Joining..." />
    </View>
  );
}
