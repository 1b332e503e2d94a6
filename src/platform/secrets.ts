import * as SecureStore from 'expo-secure-store';

/** The phone's secure credential store. Entry names: letters, digits, ".", "-" and "_". */
export const readSecret = (name: string) => SecureStore.getItemAsync(name);
export const writeSecret = (name: string, value: string) => SecureStore.setItemAsync(name, value);
export const deleteSecret = (name: string) => SecureStore.deleteItemAsync(name);
