/*
 * Fills the shared `ContactCard` with the app version and the contacts for this build. The
 * school's record may still be null, and then its rows are left out.
 */
import type {ScreenProps} from '@/navigation/params';
import {appVersion} from '@/platform/device';
import {buildSettings} from '@/settings';
import {useAppSelector} from '@/Store/hooks';

import {ContactCard} from './ContactCard';
import {aboutContacts} from './contacts';

export default function About({navigation}: ScreenProps<'About'>) {
  const school = useAppSelector(state => state.dashboard.socialConnect);
  return (
    <ContactCard
      navigation={navigation}
      heading="About"
      contacts={aboutContacts(appVersion(), school)}
      isPoweredBy={buildSettings.isPoweredBy}
    />
  );
}
