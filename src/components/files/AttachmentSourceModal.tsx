import {ModalFrame} from '@/components/popups/ModalFrame';

import {AttachmentSources, usePickPermissions, type SourceActions} from './AttachmentSources';

type Props = SourceActions & {
  isModalVisible: boolean;
  toggleModal: () => void;
  showDocumentAttachment?: boolean;
};

/** The "Choose From:" sheet of the upload boxes; it offers documents only when asked to. */
export const AttachmentSourceModal = ({isModalVisible, toggleModal, ...sources}: Props) => {
  usePickPermissions();
  return (
    <ModalFrame isModalVisible={isModalVisible} toggleModal={toggleModal} label="Choose From:">
      <AttachmentSources {...sources} />
    </ModalFrame>
  );
};
