import {imageUrls} from '@/styling/shared';

import {ProfileImageView} from './ProfileImageView';

type Props = {
  photo?: string;
  size: number;
  radius?: number;
  onFailed?: (address: string) => void;
};

/** A user of this phone, round unless told otherwise; without a photo, the build's own avatar. */
export const UserPhoto = ({photo, size, radius = size / 2, onFailed}: Props) => (
  <ProfileImageView
    image_url={photo || imageUrls.profileIcon}
    imageWidth={size}
    imageHeight={size}
    borderRadius={radius}
    onFailed={onFailed}
  />
);
