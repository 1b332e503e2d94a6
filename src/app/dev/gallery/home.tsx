/*
 * Opens the account modals from buttons and shows the loading placeholders below them. One state
 * value connects the buttons with AccountModals, while the placeholders are drawn from the keys of
 * placeholderLayouts.
 */
import {useState} from 'react';
import {View} from 'react-native';

import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {ContentLoading} from '@/features/home/dashboard/ContentLoading';
import {placeholderLayouts} from '@/features/home/dashboard/placeholderLayouts';
import {AccountModals, type AccountModal} from '@/features/home/modals/AccountModals';

import {Sample, SamplePage} from './Sample';

/**
 * Each name is both the title of a button and the value that opens its modal.
 */
const modals: AccountModal[] = ['notificationSettings', 'qrCode', 'rating', 'logout'];

/** What the home screens keep ready and no screen opens. */
export default function HomePage() {
  // A single name, so two modals cannot be open together; undefined means that none is.
  const [open, setOpen] = useState<AccountModal>();
  // Object.keys gives text even for numeric keys, so Number turns '1' back into 1 for
  // ContentLoading. A layout added to the table appears here by itself.
  return (
    <SamplePage>
      <Sample name="AccountModals">
        <View style={{gap: 10}}>
          {modals.map(name => (
            <PrimaryButton key={name} buttonTitle={name} onPress={() => setOpen(name)} />
          ))}
        </View>
        <AccountModals open={open} onClose={() => setOpen(undefined)} />
      </Sample>
      {Object.keys(placeholderLayouts).map(type => (
        <Sample key={type} isWide name={`ContentLoading ${type}`}>
          <ContentLoading type={Number(type)} rows={2} moduleName="ACADEMICS" />
        </Sample>
      ))}
    </SamplePage>
  );
}
