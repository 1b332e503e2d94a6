/*
 * Shows the help desk's contacts through the shared `ContactCard`. Unlike the other contact pages,
 * it sets `isPoweredBy` whatever the build's settings say.
 */
import type {ScreenProps} from '@/navigation/params';
import {useAppSelector} from '@/Store/hooks';

import {ContactCard} from './ContactCard';
import {deskContacts} from './contacts';

export default function SupportDesk({navigation}: ScreenProps<'SupportDesk'>) {
  const desk = useAppSelector(state => state.dashboard.parentDesk);
  return (
    <ContactCard
      navigation={navigation}
      heading="Support Desk"
      title="Parent’s Helpdesk"
      contacts={deskContacts(desk)}
      isPoweredBy
    />
  );
}
