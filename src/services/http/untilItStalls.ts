import {appConfig} from '@/settings';

/** What the sender of a form may follow and end. A cancelled form fails like one without an answer. */
export type Transfer = {
  /** how much has left the phone, from 0 to 1 */
  onProgress?: (part: number) => void;
  signal?: AbortSignal;
};

/** Photos take long on a slow network: while they move, a form is not given up. */
export const untilItStalls = ({onProgress, signal}: Transfer = {}) => {
  const request = new AbortController();
  const cancel = () => request.abort();
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    clearTimeout(timer);
    timer = setTimeout(cancel, appConfig.api.timeout);
  };
  wait();
  signal?.addEventListener('abort', cancel);
  if (signal?.aborted) {
    cancel();
  }
  return {
    signal: request.signal,
    onUploadProgress: ({progress = 0}: {progress?: number}) => {
      wait();
      onProgress?.(progress);
    },
    stop: () => {
      clearTimeout(timer);
      signal?.removeEventListener('abort', cancel);
    },
  };
};
