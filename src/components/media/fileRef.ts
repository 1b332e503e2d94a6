/** A file by its name and address. */
export type FileRef = {name?: string; url?: string};

/** What a pop-up that plays a file takes. */
export type PlayerProps = {isModalVisible: boolean; toggleModal: () => void; data?: FileRef};
