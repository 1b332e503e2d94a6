import * as SecureStore from 'expo-secure-store';

/** The phone's secure credential store. Entry names: letters, digits, ".", "-" and "_". */
export const readSecret = (name: string) => SecureStore.getItemAsync(name);
/** An iPhone may start the app behind its locked screen, where it reads only such entries. */
const options = {keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK};
export const writeSecret = (name: string, value: string) =>
  SecureStore.setItemAsync(name, value, options);
export const deleteSecret = (name: string) => SecureStore.deleteItemAsync(name);
