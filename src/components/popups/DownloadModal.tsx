import {StyleSheet, Text, View} from 'react-native';

import {downloadWithNotice} from '@/components/files/downloadFile';
import {wentWrong} from '@/lib/failureText';
import {showMessage, showToast} from '@/platform/toast';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {HangingCard, PopupHeading} from './HangingCard';
import {PopupButtons} from './PopupButtons';
import {PopupLayer} from './PopupLayer';

type DownloadModalProps = {
  isModalVisible: boolean;
  toggleModal: () => void;
  fileInfo?: {name?: string; url?: string};
};

/** Asks before it downloads one file. */
export const DownloadModal = ({isModalVisible, toggleModal, fileInfo}: DownloadModalProps) => {
  const download = async () => {
    toggleModal();
    showMessage('Downloading...');
    try {
      await downloadWithNotice(fileInfo?.name ?? 'untitled', fileInfo?.url ?? '');
    } catch {
      showToast({kind: 'danger', text: wentWrong});
    }
  };
  return (
    <PopupLayer visible={isModalVisible} label="Download" onClose={toggleModal}>
      <HangingCard>
        <View style={styles.content}>
          <PopupHeading>Download</PopupHeading>
          <Text style={styles.question}>Are you sure you want to download this attachment?</Text>
          <PopupButtons no="No, Cancel" onNo={toggleModal} yes="Yes, Download" onYes={download} />
        </View>
      </HangingCard>
    </PopupLayer>
  );
};

const styles = StyleSheet.create({
  content: {padding: 20},
  question: {...texts.body, marginBottom: 18, color: Colors.quietText},
});
