import type {ImageSourcePropType} from 'react-native';

import background from '@/Assets/Images/CommonIcon/screens_header_bg.png';

import {PictureHeader, type PictureHeaderProps} from './PictureHeader';

/** Way back and large title on the common background, with a picture at the right. */
export const HeaderWithOutIcon = ({
  source,
  ...props
}: PictureHeaderProps & {source?: ImageSourcePropType}) => (
  <PictureHeader background={background} picture={source} {...props} />
);
