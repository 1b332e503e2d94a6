import NetInfo from '@react-native-community/netinfo';

import {afterLoss} from './afterLoss';

// Being connected is all the app asks; NetInfo's own test requests would go to a stranger's server.
NetInfo.configure({reachabilityShouldRun: () => false});

/** Not knowing counts as online: then the request itself tells. */
export const isOnline = async () => (await NetInfo.fetch()).isConnected !== false;
export const useOnline = () => NetInfo.useNetInfo().isConnected !== false;

/** Runs a step each time a lost connection is back, not for one that is there from the start. */
export const onReconnect = (step: () => void) => {
  const {hear, stop} = afterLoss(step);
  const unsubscribe = NetInfo.addEventListener(({isConnected}) => hear(isConnected !== false));
  return () => {
    unsubscribe();
    stop();
  };
};
