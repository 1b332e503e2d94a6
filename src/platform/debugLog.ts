/** For developers only. Error texts may hold addresses, so of a failure only its kind is written. */
export const debugLog = (tag: string, value?: unknown) => {
  if (__DEV__) {
    const {code, name} = (value ?? {}) as {code?: string; name?: string};
    // eslint-disable-next-line no-console
    console.log(tag, value instanceof Error ? (code ?? name) : value);
  }
};
