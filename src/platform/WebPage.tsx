import {applicationId} from 'expo-application';
import {useEffect, useRef, useState, type ReactNode} from 'react';
import {ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {WebView} from 'react-native-webview';

import {overHttps} from '@/lib/requestAddress';
import {Colors} from '@/styling/variables';

import {useScreenReader} from './announce';
import {openAddress} from './openAddress';
import {OpenOutside} from './OpenOutside';
import {PageFailure} from './PageFailure';
import {showToast} from './toast';

export type WebPageProps = {
  /** a web address; anything else shows an empty page */
  address: string;
  /** the address gets a form's fields, as `name=value&name=value` */
  formBody?: string;
  /** a complete page to show; its own addresses start from `address` */
  html?: string;
  /** what a screen reader calls it */
  title: string;
  style?: StyleProp<ViewStyle>;
  /** whether the page stands there whole, as far as the app can tell */
  onLoaded?: (isWhole: boolean) => void;
  /** what stands in place of a page that can't load; without it a text, "Try Again" and the way to the browser */
  failure?: ReactNode;
  /** made for paper or computers: browsers lay it out that wide and shrink it, as phones do by themselves */
  isWide?: boolean;
  /** a line at its foot opens the address in the browser */
  opensOutside?: boolean;
  /** a bank's page: it may open another app by itself, others only for somebody who taps */
  opensApps?: boolean;
};

/** YouTube plays a film in a frame's page only for somebody who says who asks. */
const isFramedFilm = (address: string) =>
  /^https?:\/\/([\w-]+\.)?youtube(-nocookie)?\.com\/embed\//i.test(address);

const sourceOf = ({address: written, formBody, html}: WebPageProps) => {
  const address = overHttps(written);
  const isPage = /^https?:\/\/[^\s/?#:]/i.test(address);
  if (html !== undefined) {
    return {html, baseUrl: isPage ? address : 'about:blank'};
  }
  if (!isPage) {
    // iPhones take an address without a host for a file, which ends the app.
    return {html: ' '};
  }
  if (formBody !== undefined) {
    const headers = {'Content-Type': 'application/x-www-form-urlencoded'};
    return {uri: address, method: 'POST', body: formBody, headers};
  }
  return isFramedFilm(address)
    ? {uri: address, headers: {Referer: `https://${applicationId}`}}
    : {uri: address};
};

const openApp = async (address: string) => {
  if (!(await openAddress(address))) {
    showToast({kind: 'danger', text: 'No app on this phone can open this address.'});
  }
};

/** How long after a touch a page may still open an app, in ms: it may ask its server first. */
const touchCounts = 5_000;

/** How far a page has come: a new one with each sign of life. */
type Step = {progress: number};

type CoverProps = {
  step: Step;
  failure: ReactNode;
  /** what can't be opened again is not given up while it may still load */
  isOpenedOnce: boolean;
};

/**
 * Stands over a page until it has loaded, also late. iPhones don't tell of a connection that breaks in the
 * middle of a page, nor of a file that is none. For an answer they wait a minute themselves.
 */
const Cover = ({step, failure, isOpenedOnce}: CoverProps) => {
  const [stopped, setStopped] = useState<Step>();
  const isComplete = step.progress === 1;
  useEffect(() => {
    const timer = setTimeout(() => setStopped(step), isComplete ? 3_000 : 60_000);
    return () => clearTimeout(timer);
  }, [step, isComplete]);
  const isStopped = stopped === step;
  if (isStopped && (isComplete || !isOpenedOnce)) {
    return failure;
  }
  return (
    <View style={[StyleSheet.absoluteFill, styles.busy, isStopped && styles.aside]}>
      <ActivityIndicator size="large" color={Colors.primary} accessibilityLabel="Loading" />
    </View>
  );
};

/** Somebody else's page inside the app. It runs its own scripts and reaches nothing of the app or the phone. */
export const WebPage = (props: WebPageProps) => {
  const isRefused = useRef(false);
  const touchedAt = useRef(0);
  // It presses a link without a touch.
  const hasScreenReader = useScreenReader();
  const [attempt, setAttempt] = useState(0);
  const [ended, setEnded] = useState<string>();
  // A list reuses its rows for other addresses.
  const opened = `${attempt} ${props.address}`;
  // An iPhone also tells it of a web view that goes, when the next one may stand already.
  const onEnd = () => {
    setEnded(opened);
    props.onLoaded?.(false);
  };
  const [step, setStep] = useState<Step>({progress: 0});
  const tryAgain = () => {
    setAttempt(attempt + 1);
    setStep({progress: 0});
  };
  /** Addresses of another kind belong to another app: a bank's, the mail program. */
  const staysHere = ({url}: {url: string}) => {
    const isPage = /^(https?|about|data|blob):/i.test(url);
    const isWanted =
      props.opensApps || hasScreenReader || Date.now() - touchedAt.current < touchCounts;
    if (!isPage && isWanted) {
      // Android waits a quarter of a second for the answer, then puts an error in the page's place.
      setTimeout(() => void openApp(url));
    }
    return isPage;
  };
  const failure = <PageFailure {...props} onRetry={tryAgain} />;
  const page = (
    <WebView
      key={attempt}
      source={sourceOf(props)}
      // With a list of its own the web view asks whether an app is there, which Android denies, and logs the address.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={staysHere}
      // Else Android opens a page's new window where nobody sees it.
      setSupportMultipleWindows={false}
      onLoadStart={() => {
        isRefused.current = false;
        setStep({progress: 0});
      }}
      onLoadProgress={({nativeEvent: {progress}}) => setStep({progress})}
      onHttpError={() => {
        isRefused.current = true;
      }}
      onLoad={() => {
        if (!isRefused.current) {
          props.onLoaded?.(true);
        }
      }}
      // Comes after Android's "loaded", and in releases also for plain http addresses, which phones refuse.
      // Without it a failed address is logged.
      onError={() => props.onLoaded?.(false)}
      renderError={() => failure}
      onRenderProcessGone={onEnd}
      onContentProcessDidTerminate={onEnd}
      allowFileAccess={false}
      allowsFullscreenVideo
      allowsInlineMediaPlayback
      startInLoadingState
      renderLoading={() => (
        <Cover step={step} failure={failure} isOpenedOnce={props.failure !== undefined} />
      )}
    />
  );
  return (
    <View
      aria-label={props.title}
      onTouchStart={() => {
        touchedAt.current = Date.now();
      }}
      style={[styles.frame, props.style]}
    >
      {/* The phone has ended its process: the web view would stay white for good. */}
      {ended === opened ? <View style={styles.fill}>{failure}</View> : page}
      {props.opensOutside && <OpenOutside isFoot address={props.address} />}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: {overflow: 'hidden', backgroundColor: Colors.white},
  fill: {flex: 1},
  busy: {alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.white},
  aside: {
    justifyContent: 'flex-start',
    paddingTop: 12,
    backgroundColor: 'transparent',
    pointerEvents: 'none',
  },
});
