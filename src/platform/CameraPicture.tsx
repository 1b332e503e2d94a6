import {Image} from 'expo-image';

export type CameraPictureProps = {
  address: string;
  fit: 'cover' | 'contain';
  onError: () => void;
};

/**
 * A picture as large as cameras take them, filling its frame. It is made smaller while it is read, and
 * waits on the phone's disk, not in its memory.
 */
export const CameraPicture = ({address, fit, onError}: CameraPictureProps) => (
  <Image
    source={address}
    contentFit={fit}
    cachePolicy="disk"
    recyclingKey={address}
    transition={150}
    onError={onError}
    style={{flex: 1}}
  />
);
