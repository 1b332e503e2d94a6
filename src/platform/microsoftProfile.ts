import {
  AuthRequest,
  exchangeCodeAsync,
  fetchDiscoveryAsync,
  makeRedirectUri,
} from 'expo-auth-session';
import {Platform} from 'react-native';

import {buildSettings} from '@/settings';

const {microsoftClientIdIos, microsoftClientIdAndroid} = buildSettings;
const clientId = Platform.OS === 'ios' ? microsoftClientIdIos : microsoftClientIdAndroid;

/** Lets the user authorise the app at the Microsoft identity platform. Rejects when that ends early. */
export const readMicrosoftProfile = async (): Promise<unknown> => {
  const platform = await fetchDiscoveryAsync(buildSettings.microsoftAuthority);
  const redirectUri = makeRedirectUri();
  const scopes = ['openid', 'profile', 'User.Read', 'Mail.Read'];
  const request = new AuthRequest({clientId, redirectUri, scopes});
  const answer = await request.promptAsync(platform);
  if (answer.type !== 'success') {
    throw new Error(`Microsoft sign-in: ${answer.type}`);
  }
  const {accessToken} = await exchangeCodeAsync(
    {
      clientId,
      redirectUri,
      code: answer.params.code ?? '',
      extraParams: {code_verifier: request.codeVerifier ?? ''},
    },
    platform,
  );
  const profile = await fetch(buildSettings.microsoftProfileUrl, {
    headers: {Authorization: `Bearer ${accessToken}`},
  });
  if (!profile.ok) {
    throw new Error(`Microsoft profile: ${profile.status}`);
  }
  return profile.json();
};
