import {afterPopups} from '@/platform/openPopups';
import {logoutServices} from '@/services/authService';
import {isCurrentSession, sessionContext} from '@/services/http/apiClient';
import {storedPushToken} from '@/services/pushToken';
import {leaveAccount} from '@/Store/account';
import {store} from '@/Store/store';

const leave = async () => {
  const leaving = sessionContext();
  const {studentprofileid = ''} = store.getState().dashboard.dashboardData ?? {};
  const regid = await storedPushToken();
  // Whatever the server says, the phone forgets the account.
  await logoutServices({studentprofileid, regid}).catch(() => undefined);
  await afterPopups(() => {
    // A refused token has ended the session already; a newer one is left alone.
    if (isCurrentSession(leaving) || !store.getState().auth.isLoggedIn) {
      store.dispatch(leaveAccount());
    }
  });
};

let running: Promise<void> | undefined;

/** Signs this phone out and ends the session; further calls join the logout under way. */
export const logout = () => {
  running ??= leave().finally(() => {
    running = undefined;
  });
  return running;
};
