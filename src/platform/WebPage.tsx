import {ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {WebView} from 'react-native-webview';

import {Colors} from '@/styling/variables';

export type WebPageProps = {
  /** a web address; anything else shows an empty page */
  address: string;
  /** what a screen reader calls it */
  title: string;
  style?: StyleProp<ViewStyle>;
};

/** Somebody else's page inside the app. It runs its own scripts and reaches nothing of the app or the phone. */
export const WebPage = ({address, title, style}: WebPageProps) => (
  <View aria-label={title} style={[styles.frame, style]}>
    <WebView
      source={{uri: /^https?:\/\/./i.test(address) ? address : 'about:blank'}}
      originWhitelist={['http://*', 'https://*', 'about:blank']}
      allowFileAccess={false}
      allowsFullscreenVideo
      allowsInlineMediaPlayback
      startInLoadingState
      renderLoading={() => (
        <View style={[StyleSheet.absoluteFill, styles.busy]}>
          <ActivityIndicator size="large" color={Colors.primary} accessibilityLabel="Loading" />
        </View>
      )}
    />
  </View>
);

const styles = StyleSheet.create({
  frame: {overflow: 'hidden', backgroundColor: Colors.white},
  busy: {alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.white},
});
