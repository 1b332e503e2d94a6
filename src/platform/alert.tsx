import {Alert, Platform} from 'react-native';

import {boundButtons} from './openPopups';

export type AlertButton = {
  text: string;
  onPress?: () => void;
  /** it acts also when a notification has opened another screen meanwhile: something waits for it */
  isAwaited?: boolean;
  style?: 'default' | 'cancel' | 'destructive';
};

/** Without buttons there is one "OK"; at most three count. Only a button closes an alert. */
export type AlertTexts = {title?: string; message?: string; buttons?: AlertButton[]};

/** Android cuts a title after two lines, so a long text without a title goes below it. */
const titleEnds = Platform.OS === 'android' ? 60 : Infinity;

export const showAlert = ({title, message = '', ...more}: AlertTexts) => {
  const buttons = boundButtons(more.buttons);
  if (!title && message.length <= titleEnds) {
    Alert.alert(message, undefined, buttons);
  } else {
    Alert.alert(title ?? '', message, buttons);
  }
};

/** The phone draws its alerts itself; a browser needs a place for them. */
export const AlertHost = () => null;
