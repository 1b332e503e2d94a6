/**
 * Browsers have no credential store: entries are encrypted with a key that scripts can use
 * but never read, kept in the browser's own key database.
 */
const database = 'tavlora';
const table = 'keys';
const prefix = 'secret.';

const settled = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

const openKeys = async () => {
  const opening = indexedDB.open(database, 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore(table);
  return settled(opening);
};

const loadKey = async (): Promise<CryptoKey> => {
  const keys = await openKeys();
  const known = await settled(keys.transaction(table).objectStore(table).get('credentials'));
  if (known) {
    return known as CryptoKey;
  }
  const key = await crypto.subtle.generateKey({name: 'AES-GCM', length: 256}, false, [
    'encrypt',
    'decrypt',
  ]);
  await settled(keys.transaction(table, 'readwrite').objectStore(table).put(key, 'credentials'));
  return key;
};

let key: Promise<CryptoKey> | undefined;
const getKey = () =>
  (key ??= loadKey().catch((failure: unknown) => {
    key = undefined;
    throw failure;
  }));

const toText = (bytes: Uint8Array) => btoa(String.fromCharCode(...bytes));
const toBytes = (text: string) => Uint8Array.from(atob(text), char => char.charCodeAt(0));

export const readSecret = async (name: string): Promise<string | null> => {
  const entry = localStorage.getItem(prefix + name);
  if (!entry) {
    return null;
  }
  const bytes = toBytes(entry);
  const sealed = {name: 'AES-GCM', iv: bytes.slice(0, 12)};
  const known = await getKey();
  // One whose key the browser has deleted can never be read: it counts as missing, as on a phone.
  const plain = await crypto.subtle.decrypt(sealed, known, bytes.slice(12)).catch(() => null);
  return plain && new TextDecoder().decode(plain);
};

export const writeSecret = async (name: string, value: string) => {
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const sealed = await crypto.subtle.encrypt(
    {name: 'AES-GCM', iv},
    await getKey(),
    new TextEncoder().encode(value),
  );
  localStorage.setItem(prefix + name, toText(new Uint8Array([...iv, ...new Uint8Array(sealed)])));
};

export const deleteSecret = async (name: string) => localStorage.removeItem(prefix + name);
