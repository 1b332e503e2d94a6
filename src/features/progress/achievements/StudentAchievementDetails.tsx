import {useRef, useState} from 'react';
import {View} from 'react-native';

import {ActionHeader} from '@/components/headers/ActionHeader';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {formatDay} from '@/lib/dates';
import type {ScreenProps} from '@/navigation/params';
import {captureView} from '@/platform/capture';
import {openShareSheet} from '@/platform/share';
import {useStudent} from '@/Store/people';
import {globalStyles} from '@/styling/shared';

import {AchievementPage} from './AchievementPage';

/** One achievement, to be shared as a picture. */
export default function StudentAchievementDetails({
  navigation,
  route,
}: ScreenProps<'StudentAchievementDetails'>) {
  const {item} = route.params.data;
  const {studentname, classname, house} = useStudent();
  const card = useRef<View>(null);
  const [hasBanner, setHasBanner] = useState(false);

  const share = async () => {
    try {
      const url = await captureView(card);
      const message = 'Here is the file';
      await openShareSheet({title: 'FIle Sharing', subject: '', message, url, type: 'image/png'});
    } catch (failure) {
      // A browser's share sheet that was closed again is no failure.
      if ((failure as Error).name !== 'AbortError') {
        ShowAlert('The picture could not be shared.');
      }
    }
  };

  return (
    <View style={globalStyles.page}>
      <ActionHeader
        heading="Achievements"
        navigation={navigation}
        onSharePress={hasBanner ? () => void share() : undefined}
      />
      <AchievementPage
        card={card}
        onBannerLoaded={() => setHasBanner(true)}
        hasTrophy
        name={studentname}
        line={`${classname ?? ''} - ${house ?? ''}`}
        rows={[
          {label: 'Date: ', value: formatDay(item.activity_date, 'DD MMMM,YY')},
          {label: 'Activity Name', value: item.only_activity_name},
          {label: 'Level: ', value: item.level},
          {label: 'Position: ', value: item.position_no},
          {label: 'Description: ', value: item.description, isLong: true},
        ]}
      />
    </View>
  );
}
