import {Text, View} from 'react-native';

import downloadIcon from '@/Assets/Images/download-theme-icon.png';
import linkIcon from '@/Assets/Images/link-theme-icon.png';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {SearchLine} from '@/components/headers/SearchLine';
import {useSearchLine} from '@/components/headers/useSearchLine';
import {useStoredList} from '@/components/states/useStoredList';
import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';
import {teacherDownload} from '@/Store/slices/teacherDownload';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';

import {fetchTeacherDownload} from './downloadService';
import {ResourceList} from './ResourceList';
import {detailParams, isNamed} from './resources';

/** What the school offers its staff for download this year. */
export default function TeacherDownload({navigation}: ScreenProps<'TeacherDownload'>) {
  const {currentacademicyearid} = useEmployee();
  const {rows, ...load} = useStoredList({
    request: () => fetchTeacherDownload(currentacademicyearid),
    rowsOf: reply => reply.data?.downloads ?? [],
    stored: state => state.teacherDownload.downloadData,
    store: teacherDownload.actions.setDownload,
  });
  const {search, line} = useSearchLine(true);
  return (
    <View style={globalStyles.page}>
      <BlueHeader heading="Download" navigation={navigation} />
      <SearchLine {...line} placeholder="Search here">
        <Text accessibilityRole="header" style={texts.heading}>
          All Downloads
        </Text>
      </SearchLine>
      <ResourceList
        {...load}
        rows={rows.filter(resource => isNamed(resource, search))}
        sought={search}
        actionsOf={resource => {
          const onPress = () => navigation.navigate('DownloadNewDetails', detailParams(resource));
          return [
            ...(resource.weburl ? [{name: 'Open the link of', source: linkIcon, onPress}] : []),
            ...(resource.path ? [{name: 'Open the files of', source: downloadIcon, onPress}] : []),
          ];
        }}
      />
    </View>
  );
}
