/*
 * Lists the downloads and leads from each to its detail page. useStoredList supplies the rows
 * through the download slice, the header's search narrows them by date or name, and both ways of
 * opening a row end in the same navigation.
 */
import {View} from 'react-native';

import linkIcon from '@/Assets/Images/link-theme-icon.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {useBarSearch} from '@/components/headers/useBarSearch';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {useStoredList} from '@/components/states/useStoredList';
import type {DownloadRecord} from '@/contract/media';
import {matchesText} from '@/lib/matchesText';
import type {ScreenProps} from '@/navigation/params';
import {download} from '@/Store/slices/download';
import {globalStyles} from '@/styling/shared';

import {fetchDownload} from './downloadService';
import {ResourceList} from './ResourceList';
import {detailParams, isWebAddress} from './resources';

/** What the school offers pupils for download. */
export default function Download({navigation}: ScreenProps<'Download'>) {
  const {rows, ...load} = useStoredList({
    request: fetchDownload,
    // A reply without data or without download_array counts as an empty list.
    rowsOf: reply => reply.data?.download_array ?? [],
    stored: state => state.download.downloadData,
    store: download.actions.setDownload,
  });
  const {search, bar} = useBarSearch();
  // Used for the row itself without a look at weburl: a resource with files alone still opens, and
  // the detail page says that there is no address.
  const open = (resource: DownloadRecord) =>
    navigation.navigate('DownloadDetails', detailParams(resource));
  // The link button is offered for any weburl that isn't empty, so one that is no web address gets
  // this far and ends in the alert.
  const openLink = (resource: DownloadRecord) =>
    isWebAddress(resource.weburl) ? open(resource) : ShowAlert('Invalid Url type');
  return (
    <View style={globalStyles.page}>
      <ActionHeader heading={useFeatureTitle('downloads')} navigation={navigation} {...bar} />
      <ResourceList
        {...load}
        rows={rows.filter(resource => matchesText(resource, ['date', 'name'], search))}
        search={search}
        hasDescription
        onOpen={open}
        actionsOf={resource =>
          resource.weburl
            ? [{name: 'Open the link of', source: linkIcon, onPress: () => openLink(resource)}]
            : []
        }
      />
    </View>
  );
}
