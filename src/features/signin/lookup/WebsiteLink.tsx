import {wentWrong} from '@/lib/failureText';
import type {ScreenProps} from '@/navigation/params';

import {isAddress} from './addressRule';
import {LookupPage} from './LookupPage';

export default function WebsiteLink({navigation}: ScreenProps<'WebsiteLink'>) {
  return (
    <LookupPage
      navigation={navigation}
      type="2"
      title="Enter School Website Link"
      subTitle="Please, Enter a valid school website link to access this application on your finger tip."
      label="School Website Link"
      placeholder="Enter school website link here"
      rule={['Enter a valid website Link', isAddress]}
      failure={wentWrong}
      elsewhere={{text: 'Don’t know the School Website Link?', route: 'SchoolCode'}}
    />
  );
}
