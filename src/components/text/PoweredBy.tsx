/*
 * Stacks a short caption over a logo image, without props or state.
 */
import {Image, StyleSheet, Text, View} from 'react-native';

import makersLogo from '@/Assets/Images/logo.png';
import {texts} from '@/styling/texts';

/** The maker's mark at the foot of a page. */
export const PoweredBy = () => (
  <View style={styles.maker}>
    <Text style={texts.small}>Powered By</Text>
    <Image
      accessibilityLabel="Tavlora"
      source={makersLogo}
      resizeMode="contain"
      style={styles.logo}
    />
  </View>
);

/**
 * The auto margin takes the height left over in a column parent, pushing the mark to its end; with
 * none left it adds nothing.
 */
const styles = StyleSheet.create({
  maker: {marginTop: 'auto', alignItems: 'center', gap: 6, padding: 20},
  logo: {width: 132, height: 28},
});
