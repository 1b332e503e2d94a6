import {appConfig} from '@/settings';

import {RequestFailure} from './createClient';

type Request = {
  method?: 'GET' | 'POST';
  headers?: Record<string, string>;
  body?: string | FormData;
  /** reads refusals too: some services say in their body what is wrong */
  anyStatus?: boolean;
};

/**
 * A request to somebody else's service: a payment gateway, a map. Nothing of the session goes along,
 * and a failure names no address: it may hold keys.
 */
export const askOutside = async (
  address: string,
  {method = 'POST', headers, body, anyStatus}: Request = {},
): Promise<string> => {
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), appConfig.api.timeout);
  let status: number | undefined;
  try {
    const reply = await fetch(address, {
      method,
      headers,
      body,
      signal: limit.signal,
      credentials: 'omit',
    });
    const text = await reply.text();
    if (!reply.ok) {
      status = reply.status;
    }
    if (text && (reply.ok || anyStatus)) {
      return text;
    }
  } catch {
    // told below, without the address
  } finally {
    clearTimeout(timer);
  }
  throw new RequestFailure(method, 'outside service', status);
};

/** The same for a service that answers in JSON. */
export const askOutsideJson = async <Reply>(address: string, request?: Request) => {
  const text = await askOutside(address, request);
  try {
    return JSON.parse(text) as Reply;
  } catch {
    throw new RequestFailure(request?.method ?? 'POST', 'outside service');
  }
};
