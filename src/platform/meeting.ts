import {hmac} from '@noble/hashes/hmac.js';
import {sha256} from '@noble/hashes/sha2.js';
import {utf8ToBytes} from '@noble/hashes/utils.js';
import {NativeModules} from 'react-native';

/** Who enters which meeting of the school's meeting service. */
export type Meeting = {number: string; passcode?: string; name: string};

type Sdk = {
  initSDK: (config: {jwtToken: string; domain: string}) => Promise<unknown>;
  isInitialized: () => Promise<boolean>;
  joinMeeting: (config: {
    userName: string;
    meetingNumber: string;
    password?: string;
  }) => Promise<number | null | undefined>;
};

const key = process.env.EXPO_PUBLIC_MEETING_SDK_KEY ?? '';
const secret = process.env.EXPO_PUBLIC_MEETING_SDK_SECRET ?? '';

/** Only builds with the settings hold the SDK. */
const sdk = () => (key && secret ? (NativeModules.RNZoomSDK as Sdk | undefined) : undefined);

export const hasMeetingSdk = () => Boolean(sdk());

const base64Url = (bytes: Uint8Array) =>
  btoa(String.fromCharCode(...bytes))
    .replace(/=+$/, '')
    .replaceAll('+', '-')
    .replaceAll('/', '_');

/** The SDK's entry ticket, good for an hour. */
export const meetingToken = (appKey: string, appSecret: string, now = Date.now()) => {
  const iat = Math.floor(now / 1000);
  const exp = iat + 3600;
  const content = [
    {alg: 'HS256', typ: 'JWT'},
    {appKey, iat, exp, tokenExp: exp},
  ]
    .map(part => base64Url(utf8ToBytes(JSON.stringify(part))))
    .join('.');
  return `${content}.${base64Url(hmac(sha256, utf8ToBytes(appSecret), utf8ToBytes(content)))}`;
};

/**
 * Gets the SDK ready, which takes some seconds. Its answer says nothing: on iOS there is none, on
 * Android it comes too early.
 */
export const startMeetingSdk = () => {
  sdk()
    ?.initSDK({jwtToken: meetingToken(key, secret), domain: 'zoom.us'})
    .catch(() => undefined);
};

const longestStart = 10_000;
const pause = 250;

const isReady = async (meetings: Sdk) => {
  for (let waited = 0; waited < longestStart; waited += pause) {
    if (await meetings.isInitialized().catch(() => false)) {
      return true;
    }
    if (waited === 0) {
      // An earlier start may have failed, without a connection for example; the SDK tells nobody.
      startMeetingSdk();
    }
    await new Promise(resolve => setTimeout(resolve, pause));
  }
  return false;
};

/** Enters a meeting, which then covers the app. Fails with a reason for the user. */
export const joinMeeting = async ({number, passcode, name}: Meeting) => {
  const meetings = sdk();
  if (!meetings || !(await isReady(meetings))) {
    throw new Error('The meeting service does not answer.');
  }
  const answer = await meetings
    .joinMeeting({userName: name, meetingNumber: number, password: passcode})
    .catch(() => -1);
  // Android also resolves when the meeting was refused; iOS answers a success with nothing.
  if (answer) {
    throw new Error('The meeting could not be joined.');
  }
};
