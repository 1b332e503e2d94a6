import NetInfo from '@react-native-community/netinfo';

// Being connected is all the app asks; the kit's own test requests would go to a stranger's server.
NetInfo.configure({reachabilityShouldRun: () => false});

/** Not knowing counts as online: then the request itself tells. */
export const isOnline = async () => (await NetInfo.fetch()).isConnected !== false;
export const useOnline = () => NetInfo.useNetInfo().isConnected !== false;
