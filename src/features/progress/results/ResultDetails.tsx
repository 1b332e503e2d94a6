import {useRef, useState} from 'react';
import {Platform, StyleSheet, View} from 'react-native';

import noResults from '@/Assets/Images/syllbusNotFound.png';
import {isNoPage, PageOrFile} from '@/components/files/PageOrFile';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {SearchNotFoundView} from '@/components/states/SearchNotFoundView';
import type {ScreenProps} from '@/navigation/params';
import {captureView} from '@/platform/capture';
import {saveToPhotos} from '@/platform/photos';
import {getDomain} from '@/services/http/apiClient';
import {joined} from '@/services/http/createClient';
import {useAppSelector} from '@/Store/hooks';
import {globalStyles} from '@/styling/shared';
import {Colors} from '@/styling/variables';

/** A report inside the app, and a picture of it for the phone's photos. Nothing opens it: `ResultScreen` opens reports in the browser. */
export default function ResultDetails({navigation, route}: ScreenProps<'ResultDetails'>) {
  const link = route.params?.link;
  const domain = useAppSelector(getDomain);
  const address = link && joined(domain, link);
  const frame = useRef<View>(null);
  const [isLoaded, setIsLoaded] = useState(false);

  const save = async () => {
    if (Platform.OS === 'web') {
      ShowAlert(
        'A browser cannot take a picture of this page. Open it outside to print or save it.',
      );
      return;
    }
    if (!isLoaded) {
      ShowAlert('The report has not loaded yet.');
      return;
    }
    try {
      await saveToPhotos(await captureView(frame));
      ShowAlert('Image saved successfully.');
    } catch {
      ShowAlert('The image could not be saved.');
    }
  };

  return (
    <View style={globalStyles.page}>
      <ActionHeader
        heading="Result View "
        navigation={navigation}
        onDownloadPress={address && !isNoPage(address) ? () => void save() : undefined}
      />
      {address ? (
        <View ref={frame} collapsable={false} style={styles.frame}>
          <PageOrFile
            title="Report"
            address={address}
            isWide
            opensOutside
            onLoaded={setIsLoaded}
            style={globalStyles.mainView}
          />
        </View>
      ) : (
        <SearchNotFoundView
          imgSource={noResults}
          heading="No Data Found"
          subheading="What you are looking for has not been added yet , so please check back soon"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    flex: 1,
    margin: 16,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.line,
    backgroundColor: Colors.white,
  },
});
