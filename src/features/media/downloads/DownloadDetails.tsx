/*
 * Shows one resource under a bar with its title, for two routes that share this component. The
 * route's parameters decide everything: a web address is shown as a page or file, anything else
 * gives way to a message, and stored files add a clip button that opens their list. The address
 * and the files are independent, so a resource may have both, either or neither.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import clipIcon from '@/Assets/Images/attachmentNew.png';
import closeIcon from '@/Assets/Images/cancel-white.png';
import {AttachmentListModal} from '@/components/files/AttachmentListModal';
import {PageOrFile} from '@/components/files/PageOrFile';
import {PictureButton} from '@/components/forms/PictureButton';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {SearchNotFoundView} from '@/components/states/SearchNotFoundView';
import {readStoredFiles} from '@/lib/readStoredFiles';
import {wholeAddress} from '@/lib/wholeAddress';
import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {noResources} from './ResourceList';
import {isWebAddress} from './resources';

/** What stands in place of a page, where there is none; pupils are told of the files. */
const noPage = {
  DownloadDetails: {
    withFiles: 'No weburl ! You can download attachment from header',
    empty: 'No weburl',
  },
  DownloadNewDetails: {withFiles: 'No webLink', empty: 'No webLink'},
};

/** One resource: its page, and its files behind the clip. */
export default function DownloadDetails({
  navigation,
  route,
}: ScreenProps<'DownloadDetails' | 'DownloadNewDetails'>) {
  // The route may come without parameters; then the title is empty, the bar has no clip and the
  // message stands in for the page.
  const {name = '', webUrl, ImageArray} = route.params ?? {};
  // The check below and PageOrFile both take this completed address, so what was tested is what is
  // opened.
  const address = wholeAddress(webUrl);
  const [isListing, setIsListing] = useState(false);
  const toggleList = () => setIsListing(!isListing);
  // Decides on the clip and also on the wording, since a pupil without a page is pointed to the
  // header only when there is a clip to press.
  const hasFiles = readStoredFiles(ImageArray, 'cloud_front_serving_url').length > 0;
  // The message is looked up by route name, so another route for this component needs its own
  // entry in noPage. An empty title gets no header role, which would announce a heading without
  // words.
  return (
    <View style={globalStyles.page}>
      <HeaderBar source={closeIcon} name="Close" onPress={() => navigation.goBack()}>
        <Text
          accessibilityRole={name ? 'header' : undefined}
          numberOfLines={2}
          style={styles.title}
        >
          {name}
        </Text>
        {hasFiles && (
          <PictureButton
            name="Attachments"
            source={clipIcon}
            tintColor={Colors.white}
            onPress={toggleList}
          />
        )}
      </HeaderBar>
      {isWebAddress(address) ? (
        <PageOrFile address={address} title={name} opensOutside style={styles.page} />
      ) : (
        <SearchNotFoundView
          {...noResources}
          heading={noPage[route.name][hasFiles ? 'withFiles' : 'empty']}
        />
      )}
      <AttachmentListModal isModalVisible={isListing} toggleModal={toggleList} data={ImageArray} />
    </View>
  );
}

/**
 * The colour has to follow the spread of texts.heading, or a colour set there would win over the
 * white.
 */
const styles = StyleSheet.create({
  title: {...texts.heading, flex: 1, marginHorizontal: 10, color: Colors.white},
  page: {flex: 1, margin: 16, borderWidth: 1, borderRadius: 12, borderColor: Colors.line},
});
