import comingSoon from '@/Assets/Images/coming_soon.png';
import headerPicture from '@/Assets/Images/MeetingRemarks.png';
import {CollapsibleHeaderLayout} from '@/components/headers/CollapsibleHeaderLayout';
import {SearchNotFoundView} from '@/components/states/SearchNotFoundView';
import {returnTo} from '@/navigation/container';
import {screenHeight} from '@/styling/responsive';

/** Says that appointments are yet to come. */
export default function Appointment() {
  return (
    <CollapsibleHeaderLayout
      source={headerPicture}
      text3="Appointment"
      onPress={() => returnTo('Dashboard')}
    >
      <SearchNotFoundView
        imgSource={comingSoon}
        heading="COMING SOON"
        subheading="What you are looking for has not been added yet , so please check back soon"
        searchNotFoundPageStyle={{minHeight: screenHeight - 245, backgroundColor: 'transparent'}}
      />
    </CollapsibleHeaderLayout>
  );
}
