const decoded = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return '';
  }
};

/**
 * Android's web pages name an app by an `intent:` address, which only browsers read. What to open in its
 * place: the address that it wraps, then the page for those who lack the app.
 */
export const appAddresses = (address: string): string[] => {
  const [, wrapped = '', extras] = /^intent:(.*)#Intent;(.*)$/i.exec(address) ?? [];
  if (extras === undefined) {
    return [address];
  }
  const named = (name: string) =>
    extras
      .split(';')
      .find(each => each.startsWith(`${name}=`))
      ?.slice(name.length + 1);
  const scheme = named('scheme');
  const page = decoded(named('S.browser_fallback_url') ?? '');
  return [...(scheme ? [`${scheme}:${wrapped}`] : []), ...(/^https?:/i.test(page) ? [page] : [])];
};
