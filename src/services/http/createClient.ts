import type {AxiosError, AxiosRequestConfig} from 'axios';
import {Platform} from 'react-native';

import type {ApiReply} from '@/contract/common';
import {asTyped} from '@/contract/asTyped';
import type {Kind, Of} from '@/contract/kinds';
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
type AnyKind = Kind<unknown, unknown>;
type Options = {
  query?: Query;
  raw?: boolean;
  transfer?: Transfer;
  /**
   * `null` fields and numbers stay as they came, for a record that goes back whole or whose keys tell
   * something by themselves
   */
  isAsSent?: boolean;
  /** reads the answer */
  kind?: AnyKind;
  /** lets the screen draw what it knows already before the request takes its time */
  isPatient?: boolean;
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

/** The first screen is drawn without it; it is fetched soon after. */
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
  const send = async <Reply>(
    method: string,
    path: string,
    body?: unknown,
    options: Options = {},
  ): Promise<Reply | undefined> => {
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
      responseType: options.raw ? 'arraybuffer' : 'json',
    };
    try {
      const {default: axios} = await loadAxios();
      if (options.isPatient) {
        await new Promise(resolve => setTimeout(resolve));
      }
      const {data} = await axios.request<Reply>(request);
      if (data && typeof data === 'string') {
        // A maintenance page or a network's own sign-in page: the school has not answered.
        throw new TypeError('not JSON');
      }
      if (options.kind) {
        return options.kind(data) as Reply | undefined;
      }
      return options.raw ? data || undefined : asTyped(data || undefined, options.isAsSent);
    } catch (error) {
      const reply = (error as AxiosError<ApiReply>).response;
      if (reply?.status === 401) {
        onRefused?.({domain, token});
      }
      throw new RequestFailure(method, path, reply?.status, asTyped(reply?.data));
    } finally {
      stop?.();
    }
  };
  /** An empty or refused answer to a question is none: it must not pass for "nothing there". */
  const read = async <Reply>(
    method: string,
    path: string,
    body?: unknown,
    options?: Options,
  ): Promise<Reply> => {
    const reply = await send<Reply & ApiReply>(method, path, body, {...options, isPatient: true});
    if (!reply || reply.success === false) {
      throw new RequestFailure(method, path, 200, reply);
    }
    return reply;
  };
  /* While some answers have no kind yet, each of these takes one or not. */
  function get<K extends AnyKind>(path: string, kind: K, options?: Options): Promise<Of<K>>;
  function get<Reply = ApiReply>(path: string, options?: Options): Promise<Reply>;
  function get(path: string, kind?: AnyKind | Options, options?: Options) {
    return read('GET', path, undefined, typeof kind === 'function' ? {...options, kind} : kind);
  }
  function ask<K extends AnyKind>(
    path: string,
    kind: K,
    body?: unknown,
    query?: Query,
  ): Promise<Of<K>>;
  function ask<Reply = ApiReply>(
    path: string,
    body?: unknown,
    query?: Query,
    options?: Options,
  ): Promise<Reply>;
  function ask(path: string, ...[kind, ...rest]: unknown[]) {
    const isKind = typeof kind === 'function';
    const [body, query, options] = isKind ? rest : [kind, ...rest];
    return read('POST', path, body, {
      ...(options as Options),
      ...(isKind && {kind: kind as AnyKind}),
      query: query as Query,
    });
  }
  function post<K extends AnyKind>(
    path: string,
    kind: K,
    body?: unknown,
    query?: Query,
    transfer?: Transfer,
  ): Promise<Of<K> | undefined>;
  function post<Reply = ApiReply>(
    path: string,
    body?: unknown,
    query?: Query,
    transfer?: Transfer,
  ): Promise<Reply | undefined>;
  function post(path: string, ...[kind, ...rest]: unknown[]) {
    const isKind = typeof kind === 'function';
    const [body, query, transfer] = isKind ? rest : [kind, ...rest];
    return send('POST', path, body, {
      ...(isKind && {kind: kind as AnyKind}),
      query: query as Query,
      transfer: transfer as Transfer,
    });
  }
  return {
    get,
    /** a POST that asks for a list or record */
    ask,
    post,
    put: <Reply = ApiReply>(path: string, body?: unknown, query?: Query) =>
      send<Reply>('PUT', path, body, {query}),
    delete: <Reply = ApiReply>(path: string, query?: Query) =>
      send<Reply>('DELETE', path, undefined, {query}),
  };
};

export type Client = ReturnType<typeof createClient>;
