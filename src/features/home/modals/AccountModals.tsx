import {useEffect, useEffectEvent, useState, type ComponentType} from 'react';

import {showToast} from '@/platform/toast';

import {LogoutModal} from './LogoutModal';
import type {ModalProps} from './modalStyles';

/** A modal whose code arrives when it is first opened. */
const later = (load: () => Promise<ComponentType<ModalProps>>) =>
  function LaterModal(props: ModalProps) {
    const [Modal, setModal] = useState<ComponentType<ModalProps>>();
    const giveUp = useEffectEvent(() => {
      showToast({text: 'Slow or no internet connection.', kind: 'danger'});
      props.toggleModal();
    });
    useEffect(() => {
      load().then(
        loaded => setModal(() => loaded),
        () => giveUp(),
      );
    }, []);
    return Modal ? <Modal {...props} /> : null;
  };

const modals = {
  notificationSettings: later(
    async () => (await import('./NotificationSettingsModal')).NotificationSettingsModal,
  ),
  qrCode: later(async () => (await import('./QrCodeModal')).QrCodeModal),
  rating: later(async () => (await import('./RateAppModal')).RateAppModal),
  logout: LogoutModal,
};

export type AccountModal = keyof typeof modals;

/**
 * The modals of the account menus; `open` names the one that shows.
 * Rendered inside the sheet or page whose menu opens them: iOS shows no two modals side by side.
 */
export const AccountModals = ({open, onClose}: {open?: AccountModal; onClose: () => void}) => {
  const Modal = open && modals[open];
  return Modal ? <Modal isModalVisible toggleModal={onClose} /> : null;
};
