import {createHmac} from 'node:crypto';
import {NativeModules} from 'react-native';

const sdk = {
  initSDK: jest.fn((_: {jwtToken: string}) => new Promise(() => undefined)),
  isInitialized: jest.fn(async () => true),
  joinMeeting: jest.fn(async (): Promise<unknown> => 0),
};

const load = () => {
  process.env.EXPO_PUBLIC_MEETING_SDK_KEY = 'the key';
  process.env.EXPO_PUBLIC_MEETING_SDK_SECRET = 'the secret ü';
  NativeModules.RNZoomSDK = sdk;
  return require('./meeting') as typeof import('./meeting');
};

test('The SDK starts with a signed ticket that is good for an hour', () => {
  load().startMeetingSdk();
  const [head, body, seal] = sdk.initSDK.mock.calls[0]![0].jwtToken.split('.');
  const {iat, ...claims} = JSON.parse(Buffer.from(body!, 'base64url').toString()) as {iat: number};
  expect(claims).toEqual({appKey: 'the key', exp: iat + 3600, tokenExp: iat + 3600});
  expect(Math.abs(iat - Date.now() / 1000)).toBeLessThan(60);
  expect(seal).toBe(
    createHmac('sha256', 'the secret ü').update(`${head}.${body}`).digest('base64url'),
  );
});

test('An SDK that has failed to start is started again by whoever joins', async () => {
  const {joinMeeting} = load();
  sdk.initSDK.mockClear();
  sdk.isInitialized.mockImplementation(async () => sdk.initSDK.mock.calls.length > 0);
  await joinMeeting({number: '1', name: 'Aarav'});
  expect(sdk.initSDK).toHaveBeenCalledTimes(1);
});

test.each<[string, () => Promise<unknown>, boolean]>([
  ['Android has joined', async () => 0, true],
  ['iOS has joined', async () => null, true],
  ['Android was refused', async () => 8, false],
  ['iOS was refused', () => Promise.reject(new Error('fail')), false],
])('A meeting: %s', async (_, answer, isJoined) => {
  sdk.joinMeeting.mockImplementationOnce(answer);
  const joined = load()
    .joinMeeting({number: '1', name: 'Aarav'})
    .then(
      () => true,
      () => false,
    );
  await expect(joined).resolves.toBe(isJoined);
});
