import {Alert, AppState, Platform} from 'react-native';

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

const show = ({title, message = '', buttons}: AlertTexts) => {
  if (!title && message.length <= titleEnds) {
    Alert.alert(message, undefined, buttons);
  } else {
    Alert.alert(title ?? '', message, buttons);
  }
};

/**
 * Android puts a new alert in the place of the one that stands, and drops one that comes while the app is
 * away: whatever waits for a button would wait for ever. So there they come one by one, the first one again
 * with each return to the app, and above a panel that has opened over it.
 */
let waiting: AlertTexts[] = [];
export const showWaiting = () => waiting[0] && show(waiting[0]);
AppState.addEventListener('change', state => void (state === 'active' && showWaiting()));

const showInTurn = ({buttons, ...texts}: AlertTexts) => {
  const alert: AlertTexts = {
    ...texts,
    buttons: (buttons?.length ? buttons : [{text: 'OK'}]).map((button: AlertButton) => ({
      ...button,
      onPress: () => {
        if (waiting[0] === alert) {
          waiting = waiting.slice(1);
          showWaiting();
          button.onPress?.();
        }
      },
    })),
  };
  waiting = [...waiting, alert];
  if (waiting.length === 1) {
    showWaiting();
  }
};

export const showDialog = ({buttons, ...texts}: AlertTexts) =>
  (Platform.OS === 'android' ? showInTurn : show)({...texts, buttons: boundButtons(buttons)});

/** The phone shows its alerts itself; a browser needs a place for them. */
export const AlertHost = () => null;
