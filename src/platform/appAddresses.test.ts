/*
 * Checks which addresses are to be opened, and in what order, for plain and intent: addresses.
 */
import {appAddresses} from './appAddresses';

const shop = 'https://pay.example/get?app=1&from=school';

test.each([
  ['upi://pay?pa=school@bank&am=5', ['upi://pay?pa=school@bank&am=5']],
  [
    'intent://pay?pa=school@bank&am=5#Intent;scheme=upi;package=com.google.android.apps.nbu.paisa.user;end',
    ['upi://pay?pa=school@bank&am=5'],
  ],
  [
    `intent://pay?am=5#Intent;action=android.intent.action.VIEW;scheme=tez;S.browser_fallback_url=${encodeURIComponent(shop)};end;`,
    ['tez://pay?am=5', shop],
  ],
  [
    `intent:#Intent;package=com.bank;S.browser_fallback_url=${encodeURIComponent(shop)};end`,
    [shop],
  ],
  ['intent://pay#Intent;S.browser_fallback_url=javascript%3Aalert(1);end', []],
  [
    'intent://pay#Intent;S.browser_fallback_url=https%3A%2F%2Fpay.example%2F%;scheme=upi;end',
    ['upi://pay'],
  ],
])('%s', (address, opened) => expect(appAddresses(address)).toEqual(opened));
