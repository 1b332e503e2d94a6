// Runs before the React Native preset, which replaces Node's network classes by phone ones that
// reach nothing. restoreNetwork.js puts these back.
globalThis.__nodeNetwork = {
  fetch,
  FormData,
  Headers,
  Request,
  Response,
  Blob,
  File: require('node:buffer').File,
  URL,
  URLSearchParams,
  AbortController,
  AbortSignal,
  TextDecoder,
  performance,
};
