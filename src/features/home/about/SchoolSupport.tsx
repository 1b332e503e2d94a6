/*
 * Shows the school's contacts from the store and asks for them if the store has none. Until they
 * are there, the page shows either the loading popup or a message with a button that tries again.
 */
import {ActionHeader} from '@/components/headers/ActionHeader';
import {IllustrationMessage} from '@/components/states/IllustrationMessage';
import {LoadingModal} from '@/components/states/LoadingModal';
import {messages} from '@/components/states/messages';
import {useLoad} from '@/components/states/useLoad';
import type {ScreenProps} from '@/navigation/params';
import {buildSettings} from '@/settings';
import {useAppSelector} from '@/Store/hooks';

import {loadSocialConnect, orThrow} from '../dashboard/dashboardLoads';
import {ContactCard} from './ContactCard';
import {schoolContacts} from './contacts';

/** The dashboard has brought the contacts; only if that failed are they asked for here. */
export default function SchoolSupport({navigation}: ScreenProps<'SchoolSupport'>) {
  const school = useAppSelector(state => state.dashboard.socialConnect);
  // The hook stands above the early return because React needs the same hooks on every render. A
  // record that is already there is handed back without a request.
  const load = useLoad(async () => school ?? orThrow(loadSocialConnect)());
  // The contacts are drawn from the store; the result of the load is not read here.
  if (school) {
    return (
      <ContactCard
        navigation={navigation}
        heading="School Contacts"
        contacts={schoolContacts(school)}
        isPoweredBy={buildSettings.isPoweredBy}
      />
    );
  }
  // A failure without a status counts as offline; one with a status such as 500 gets the general
  // message.
  const isOffline = load.failure && !load.failure.status;
  return (
    <>
      <ActionHeader heading="School Contacts" navigation={navigation} />
      {load.busy ? (
        <LoadingModal isModalVisible canLeave />
      ) : (
        <IllustrationMessage
          {...(isOffline ? messages.offline : messages.failed)}
          btnOnPress={() => void load.reload()}
        />
      )}
    </>
  );
}
