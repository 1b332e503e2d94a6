import {Image, type ImageSourcePropType} from 'react-native';

import {CoveringPanel} from './CoveringPanel';

type Props = {title: string; source: ImageSourcePropType; isModalVisible?: boolean};

/** Says that something was sent; the screen hides it, usually after a moment. */
export const SuccessModal = ({source, ...props}: Props) => (
  <CoveringPanel role="alert" foot="#133965B3" {...props}>
    <Image source={source} resizeMode="contain" style={{width: 100, height: 100}} />
  </CoveringPanel>
);
