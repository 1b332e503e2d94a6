import {StyleSheet, View} from 'react-native';

import {Colors} from '@/styling/variables';

import type {WebPageProps} from './WebPage';

const sandbox =
  'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox allow-presentation';

/** A page of this very origin gets no origin: it could leave its frame and reach the session. */
const sandboxFor = (address: string) =>
  new URL(address).origin === window.location.origin ? sandbox : `${sandbox} allow-same-origin`;

export const WebPage = ({address, title, style}: WebPageProps) => (
  <View style={[styles.frame, style]}>
    {/^https?:\/\/./i.test(address) && (
      <iframe
        title={title}
        src={address}
        sandbox={sandboxFor(address)}
        allow="autoplay; encrypted-media; fullscreen; picture-in-picture"
        style={{width: '100%', height: '100%', border: 0}}
      />
    )}
  </View>
);

const styles = StyleSheet.create({frame: {overflow: 'hidden', backgroundColor: Colors.white}});
