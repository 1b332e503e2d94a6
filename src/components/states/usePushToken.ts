import {useEffect, useState} from 'react';

import {storedPushToken} from '@/app/pushToken';

/**
 * The stored push token as it stood when the screen opened; empty when there is none.
 * A form that waits for the user asks `storedPushToken()` when it is sent.
 */
export const usePushToken = () => {
  const [token, setToken] = useState('');
  useEffect(() => {
    let isOpen = true;
    void storedPushToken().then(stored => isOpen && setToken(stored));
    return () => {
      isOpen = false;
    };
  }, []);
  return token;
};
