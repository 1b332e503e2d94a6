import {useEffect, useId} from 'react';
import {StyleSheet, View} from 'react-native';

import {Colors} from '@/styling/variables';

import type {WebPageProps} from './WebPage';

const sandbox =
  'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox allow-presentation';

/**
 * A page of this very origin gets no origin, and neither does one that came as text, since it would
 * get this one: both could leave their frame and reach the session.
 */
const sandboxFor = ({address, html}: WebPageProps) =>
  html !== undefined || new URL(address).origin === window.location.origin
    ? sandbox
    : `${sandbox} allow-same-origin`;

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

export const WebPage = (props: WebPageProps) => {
  const {address, formBody, html, title, style} = props;
  const name = useId();
  const isPage = /^https?:\/\/./i.test(address);
  useEffect(() => {
    if (isPage && formBody !== undefined && html === undefined) {
      postInto(name, address, formBody);
    }
  }, [name, isPage, address, formBody, html]);
  return (
    <View style={[styles.frame, style]}>
      {(isPage || html !== undefined) && (
        <iframe
          name={name}
          title={title}
          {...(html !== undefined ? {srcDoc: html} : formBody === undefined && {src: address})}
          sandbox={sandboxFor(props)}
          allow="autoplay; encrypted-media; fullscreen; picture-in-picture; payment"
          style={{width: '100%', height: '100%', border: 0}}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({frame: {overflow: 'hidden', backgroundColor: Colors.white}});
