import AsyncStorage from '@react-native-async-storage/async-storage';

import type {Id} from '@/contract/common';
import type {Amount} from '@/contract/fees';

/**
 * A payment that the school has not confirmed yet. It outlives the app and a sign-out, so it names whose
 * it is and holds no token: the account's next session reports what a gateway's SDK has answered.
 */
export type UnsettledPayment = {
  domain: string;
  studentid: Id;
  ORDER_ID: Id;
  amount?: Amount;
  /** when its gateway opened */
  since: number;
  /** it takes place on a web page, which never tells the app how it ends: once the payer leaves, it is forgotten */
  isOnPage?: boolean;
  /** what the SDK has answered, as the school takes it */
  report?: readonly (readonly [name: string, value: string | number])[];
  /** the payer was told that it is in doubt */
  isTold?: boolean;
};

/** An entry each, so that no two payments write over one another. */
const prefix = 'payment ';
type Key = Pick<UnsettledPayment, 'domain' | 'ORDER_ID'>;
const entryOf = ({domain, ORDER_ID}: Key) => `${prefix}${domain} ${ORDER_ID}`;

export const keepPayment = async (payment: UnsettledPayment) => {
  try {
    await AsyncStorage.setItem(entryOf(payment), JSON.stringify(payment));
  } catch {
    // A full phone must not hold the payment up.
  }
};

export const forgetPayment = async (payment: Key) => {
  try {
    await AsyncStorage.removeItem(entryOf(payment));
  } catch {
    // The school hears of it once more.
  }
};

const read = async (entry: string) => {
  try {
    return JSON.parse((await AsyncStorage.getItem(entry)) ?? 'null') as UnsettledPayment | null;
  } catch {
    return null;
  }
};

/** Told since the app started: of two who are about to tell, the second hears of the first. */
const told = new Set<string>();

/** Notes that the payer knows of the doubt. Gives whether that is news, and the payment still open. */
export const noteTold = async (payment: Key) => {
  const entry = entryOf(payment);
  if (told.has(entry)) {
    return false;
  }
  told.add(entry);
  const known = await read(entry);
  if (!known || known.isTold) {
    return false;
  }
  await keepPayment({...known, isTold: true});
  return true;
};

export const unsettledPayments = async () => {
  const entries = await AsyncStorage.getAllKeys().catch(() => []);
  const payments = await Promise.all(entries.filter(name => name.startsWith(prefix)).map(read));
  return payments.filter(payment => payment !== null);
};
