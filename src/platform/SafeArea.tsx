import type {ReactNode} from 'react';
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';

/** Tells everything in it how much the notch and the system's bars cover. */
export const SafeArea = ({children}: {children: ReactNode}) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>{children}</SafeAreaProvider>
);
