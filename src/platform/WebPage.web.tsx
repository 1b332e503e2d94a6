import {useEffect, useId, useRef, useState} from 'react';
import {ActivityIndicator, StyleSheet, View} from 'react-native';

import {overHttps} from '@/lib/requestAddress';
import {Colors} from '@/styling/variables';

import {useOnline} from './network';
import {OpenOutside} from './OpenOutside';
import {PageFailure} from './PageFailure';
import type {WebPageProps} from './WebPage';

const sandbox =
  'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox allow-presentation';

/** Nothing for a mistyped address: "https:// photos.example". */
const originOf = (address: string) => {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
};

/**
 * A page of this very origin gets no origin, and neither does one that came as text, since it would
 * get this one: both could leave their frame and reach the session.
 */
const sandboxFor = (address: string, html?: string) => {
  const origin = html === undefined && originOf(address);
  return origin && origin !== window.location.origin ? `${sandbox} allow-same-origin` : sandbox;
};

/** Sends a form into the frame of this name, as a page would do it. */
const postInto = (target: string, address: string, formBody: string) => {
  const form = document.createElement('form');
  Object.assign(form, {method: 'post', action: address, target, hidden: true});
  for (const pair of formBody.split('&')) {
    const [name = '', value = ''] = pair.split('=').map(decodeURIComponent);
    form.append(Object.assign(document.createElement('input'), {name, value}));
  }
  document.body.append(form);
  form.submit();
  form.remove();
};

/**
 * Whether a frame would stay empty or show the browser's own error: without a connection, until there is
 * one, for a mistyped address, and for a plain http address in a page that came by https. A frame tells of
 * no other failure.
 */
const useIsBarred = (address: string, html?: string) => {
  const isOnline = useOnline();
  const [hasBegun, setHasBegun] = useState(isOnline);
  if (isOnline && !hasBegun) {
    setHasBegun(true);
  }
  if (!hasBegun || html !== undefined) {
    return !hasBegun;
  }
  const isUnsafe = /^http:/i.test(address) && window.location.protocol === 'https:';
  return isUnsafe || (/^https?:/i.test(address) && !originOf(address));
};

/** The width that pages for computers are made for. */
const wide = 980;

export const WebPage = (props: WebPageProps) => {
  const {formBody, html, title, style, isWide, opensOutside, onLoaded} = props;
  const address = overHttps(props.address);
  const name = useId();
  const isPage = /^https?:\/\/./i.test(address);
  const isBarred = useIsBarred(address, html);
  const hasFrame = !isBarred && (isPage || html !== undefined);
  const isForm = isPage && !isBarred && formBody !== undefined && html === undefined;
  const [room, setRoom] = useState(wide);
  const scale = isWide ? Math.min(room / wide, 1) : 1;
  const [loaded, setLoaded] = useState<string>();
  // A frame that waits for its form has loaded nothing yet, and says so too.
  const isSent = useRef(false);
  useEffect(() => {
    if (isForm) {
      isSent.current = true;
      postInto(name, address, formBody);
    }
  }, [name, isForm, address, formBody]);
  return (
    <View style={[styles.frame, style]}>
      <View style={styles.page} onLayout={event => setRoom(event.nativeEvent.layout.width)}>
        {isBarred && <PageFailure {...props} />}
        {hasFrame && loaded !== address && (
          // An empty frame lets it through, and the page covers it.
          <View style={[StyleSheet.absoluteFill, styles.busy]}>
            <ActivityIndicator size="large" color={Colors.primary} accessibilityLabel="Loading" />
          </View>
        )}
        {hasFrame && (
          <iframe
            name={name}
            title={title}
            {...(html !== undefined ? {srcDoc: html} : formBody === undefined && {src: address})}
            sandbox={sandboxFor(address, html)}
            allow="autoplay; encrypted-media; fullscreen; picture-in-picture; payment"
            onLoad={() => {
              if (!isForm || isSent.current) {
                setLoaded(address);
                onLoaded?.(true);
              }
            }}
            style={{
              width: `${100 / scale}%`,
              height: `${100 / scale}%`,
              border: 0,
              position: 'relative',
              transform: `scale(${scale})`,
              transformOrigin: '0 0',
            }}
          />
        )}
      </View>
      {opensOutside && <OpenOutside isFoot address={props.address} />}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: {overflow: 'hidden', backgroundColor: Colors.white},
  page: {flex: 1, overflow: 'hidden'},
  busy: {alignItems: 'center', justifyContent: 'center'},
});
