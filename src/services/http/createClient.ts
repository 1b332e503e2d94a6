import type {AxiosError, AxiosRequestConfig} from 'axios';
import {Platform} from 'react-native';

import {plainReply, type ApiReply} from '@/contract/common';
import {anything, type AnyKind, type Kind, type Of} from '@/contract/kinds';
import {appConfig} from '@/settings';

import {untilItStalls, type Transfer} from './untilItStalls';

/** Where a request goes and as whom. */
export type Context = {domain: string; token?: string | null};

/** A failed request: with status and body when the server answered, with neither when no reply came. */
export class RequestFailure extends Error {
  constructor(
    method: string,
    path: string,
    readonly status?: number,
    readonly body?: ApiReply,
  ) {
    // What a query says about a person stays out of the logs.
    super(`${method} ${path.replace(/\?.*/, '')}: ${status ?? 'no reply'}`);
  }
}

export type Query = Record<string, string | number | boolean | null | undefined>;
type Options = {
  query?: Query;
  isFile?: boolean;
  transfer?: Transfer;
  /** the screen first renders what it knows already */
  rendersFirst?: boolean;
};

export const joined = (domain: string, path: string) =>
  `${domain.replace(/\/$/, '')}/${path.replace(/^\//, '')}`;

export const withQuery = (address: string, query: Query = {}) => {
  const pairs = Object.entries(query)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&');
  if (!pairs) {
    return address;
  }
  const mark = !address.includes('?') ? '?' : /[?&]$/.test(address) ? '' : '&';
  return address + mark + pairs;
};

const isForm = (body: unknown) => typeof FormData !== 'undefined' && body instanceof FormData;

/** What goes out with every request, unless a client has headers of its own. */
export const usualHeaders = (method: string) => ({
  Accept: '*/*',
  'Access-Control-Allow-Origin': '*',
  'Connection-Type': method === 'GET' ? '_read' : '_write',
});

/** Those that follow from the user and from the body. */
const headersFor = (token: Context['token'], body: unknown) => ({
  ...(token && {Authorization: `Bearer ${token}`}),
  ...(isForm(body) && {
    // A browser writes the boundary itself; the phone's network layer adds it to this type.
    'Content-Type': Platform.OS === 'web' ? false : 'multipart/form-data',
  }),
});

/** The first screen renders without it; it is fetched soon after. */
export const loadAxios = () => import('axios');

/**
 * A client for one kind of requests. `context` says where each of them goes, and as whom; it is read when
 * the request leaves, so it follows the store. `onRefused` hears of every 401 with the context that was
 * refused.
 */
export const createClient = (
  context: () => Context,
  onRefused?: (refused: Context) => void,
  headersOf: (method: string) => Record<string, string> = usualHeaders,
) => {
  /** An empty reply resolves as undefined. */
  const send = async <K extends AnyKind>(
    method: string,
    path: string,
    kind: K,
    body?: unknown,
    options: Options = {},
  ): Promise<Of<K> | undefined> => {
    const {domain, token} = context();
    const {transfer} = options;
    const {stop, ...limit} =
      transfer || isForm(body)
        ? untilItStalls(transfer)
        : {timeout: appConfig.api.timeout, stop: undefined};
    const request: AxiosRequestConfig = {
      ...limit,
      method,
      url: withQuery(joined(domain, path), options.query),
      data: body,
      headers: {...headersOf(method), ...headersFor(token, body)},
      responseType: options.isFile ? 'arraybuffer' : 'json',
    };
    let answer: unknown;
    try {
      const {default: axios} = await loadAxios();
      if (options.rendersFirst) {
        await new Promise(resolve => setTimeout(resolve));
      }
      const {data} = await axios.request<unknown>(request);
      if (data && typeof data === 'string') {
        // A maintenance page or a network's own sign-in page: the school has not answered.
        throw new TypeError('not JSON');
      }
      answer = data || undefined;
    } catch (error) {
      const reply = (error as AxiosError).response;
      if (reply?.status === 401) {
        onRefused?.({domain, token});
      }
      throw new RequestFailure(method, path, reply?.status, plainReply(reply?.data));
    } finally {
      stop?.();
    }
    try {
      return kind(answer) as Of<K> | undefined;
    } catch {
      throw new RequestFailure(method, path, 200);
    }
  };
  /** An empty or refused answer to a question is none: it must not pass for "nothing there". */
  const read = async <K extends AnyKind>(
    method: string,
    path: string,
    kind: K,
    body?: unknown,
    options?: Options,
  ): Promise<Of<K>> => {
    const reply = await send(method, path, kind, body, {...options, rendersFirst: true});
    const {success} = (reply ?? {success: false}) as ApiReply;
    if (success === false) {
      throw new RequestFailure(method, path, 200, reply as ApiReply | undefined);
    }
    return reply as Of<K>;
  };
  return {
    get: <K extends AnyKind>(path: string, kind: K, query?: Query) =>
      read('GET', path, kind, undefined, {query}),
    getFile: (path: string) =>
      read('GET', path, anything as Kind<ArrayBuffer>, undefined, {isFile: true}),
    /** a POST that asks for a list or record */
    ask: <K extends AnyKind>(path: string, kind: K, body?: unknown, query?: Query) =>
      read('POST', path, kind, body, {query}),
    post: <K extends AnyKind>(
      path: string,
      kind: K,
      body?: unknown,
      query?: Query,
      transfer?: Transfer,
    ) => send('POST', path, kind, body, {query, transfer}),
    put: <K extends AnyKind>(path: string, kind: K, body?: unknown, query?: Query) =>
      send('PUT', path, kind, body, {query}),
    delete: <K extends AnyKind>(path: string, kind: K, query?: Query) =>
      send('DELETE', path, kind, undefined, {query}),
  };
};

export type Client = ReturnType<typeof createClient>;
