import {AttachmentSources, usePickPermissions, type SourceActions} from './AttachmentSources';
import {PickerModalFrame} from './PickerModalFrame';

type Props = SourceActions & {isModalVisible: boolean; toggleModal: () => void};

/** The "Choose From:" sheet of screens that open it themselves: camera, gallery and documents. */
export const AttachmentSourcePicker = ({isModalVisible, toggleModal, ...actions}: Props) => {
  usePickPermissions();
  return (
    <PickerModalFrame
      isModalVisible={isModalVisible}
      toggleModal={toggleModal}
      label="Choose From:"
    >
      <AttachmentSources {...actions} showDocumentAttachment />
    </PickerModalFrame>
  );
};
