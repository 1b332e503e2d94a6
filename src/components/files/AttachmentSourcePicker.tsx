import {AttachmentSources, usePickPermissions, type SourceActions} from './AttachmentSources';
import {PickerModalFrame} from './PickerModalFrame';

type Props = SourceActions & {
  isModalVisible: boolean;
  toggleModal: () => void;
  showDocumentAttachment?: boolean;
};

/** The "Choose From:" sheet of screens that open it themselves: camera, gallery and, unless told otherwise, documents. */
export const AttachmentSourcePicker = ({
  isModalVisible,
  toggleModal,
  showDocumentAttachment = true,
  ...sources
}: Props) => {
  usePickPermissions();
  return (
    <PickerModalFrame
      isModalVisible={isModalVisible}
      toggleModal={toggleModal}
      label={sources.words?.heading ?? 'Choose From:'}
    >
      <AttachmentSources {...sources} showDocumentAttachment={showDocumentAttachment} />
    </PickerModalFrame>
  );
};
