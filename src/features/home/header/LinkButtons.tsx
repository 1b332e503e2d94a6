import {StyleSheet, type ImageSourcePropType} from 'react-native';

import {PictureButton} from '@/components/forms/PictureButton';
import {wholeAddress} from '@/lib/wholeAddress';
import {openAddress} from '@/platform/openAddress';

type Link = {name: string; source: ImageSourcePropType; address?: string};

/** Where the school is to be found; an address that it does not have is faint. */
export const LinkButtons = ({links}: {links: readonly Link[]}) =>
  links.map(({address, ...link}) => (
    <PictureButton
      key={link.name}
      {...link}
      size={28}
      disabled={!address}
      onPress={() => void openAddress(wholeAddress(address))}
      style={!address && styles.faint}
    />
  ));

const styles = StyleSheet.create({faint: {opacity: 0.3}});
