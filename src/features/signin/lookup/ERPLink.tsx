import {wentWrong} from '@/lib/failureText';
import type {ScreenProps} from '@/navigation/params';

import {isAddress} from './addressRule';
import {LookupPage} from './LookupPage';

export default function ERPLink({navigation}: ScreenProps<'ERPLink'>) {
  return (
    <LookupPage
      navigation={navigation}
      type="3"
      title="Enter School ERP Link"
      subTitle="Please, Enter a valid school ERP link to access this application on your finger tip."
      label="School ERP Link"
      placeholder="Enter school ERP link here"
      rule={['Enter a valid ERP Link', isAddress]}
      failure={wentWrong}
      elsewhere={{text: 'Don’t know the School ERP Link?', route: 'WebsiteLink'}}
    />
  );
}
