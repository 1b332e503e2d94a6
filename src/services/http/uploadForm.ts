import axios from 'axios';
import {Platform} from 'react-native';

import type {ApiReply} from '@/contract/common';
import {appendFile, type FileToSend} from '@/platform/formFile';

import {apiClient, sessionContext} from './apiClient';
import {joined, RequestFailure} from './createClient';

export type FormPart = readonly [name: string, value: string | number | FileToSend];

const formOf = async (parts: readonly FormPart[]) => {
  const form = new FormData();
  for (const [name, value] of parts) {
    if (typeof value === 'object') {
      await appendFile(form, name, value);
    } else {
      form.append(name, String(value));
    }
  }
  return form;
};

/** A multipart upload. The server counts on the parts' names and on their order: they go as listed. */
export const uploadForm = async <Reply = ApiReply>(path: string, parts: readonly FormPart[]) =>
  apiClient.post<Reply>(path, await formOf(parts));

/**
 * For large files: no time limit, progress from 0 to 1, and a refusal does not end the session.
 * The reply counts whatever its status; callers judge it by its `message` or `success`.
 */
export const transferForm = async <Reply = ApiReply>(
  path: string,
  parts: readonly FormPart[],
  onProgress?: (part: number) => void,
) => {
  const {domain, token} = sessionContext();
  const form = await formOf(parts);
  try {
    const reply = await axios.post<Reply>(joined(domain, path), form, {
      headers: {
        Authorization: `Bearer ${token}`,
        ...(Platform.OS !== 'web' && {'Content-Type': 'multipart/form-data'}),
      },
      responseType: 'json',
      transitional: {silentJSONParsing: false},
      validateStatus: () => true,
      onUploadProgress: ({progress = 0}) => onProgress?.(progress),
    });
    return reply.data;
  } catch {
    // The client's own error carries the request with its token.
    throw new RequestFailure('POST', path);
  }
};
