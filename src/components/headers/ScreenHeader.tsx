import type {ImageSourcePropType} from 'react-native';

import {PictureHeader, type PictureHeaderProps} from './PictureHeader';

/** Way back and large title on a picture of the screen's own. */
export const ScreenHeader = ({
  source,
  ...props
}: PictureHeaderProps & {source: ImageSourcePropType}) => (
  <PictureHeader background={source} {...props} />
);
