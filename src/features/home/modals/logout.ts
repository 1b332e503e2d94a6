import {afterPopups} from '@/platform/openPopups';
import {logoutServices} from '@/services/authService';
import {clientOfSession, sessionContext} from '@/services/http/apiClient';
import {storedPushToken} from '@/services/pushToken';
import {leaveAccount} from '@/Store/account';
import {store} from '@/Store/store';

const tellSchool = async () => {
  const leaving = clientOfSession(sessionContext());
  const {studentprofileid = ''} = store.getState().dashboard.dashboardData ?? {};
  const regid = await storedPushToken();
  await logoutServices({studentprofileid, regid}, leaving);
};

/** The phone forgets the account at once: its school may take long to answer, or never do. */
export const logout = () => {
  tellSchool().catch(() => undefined);
  return afterPopups(() => void store.dispatch(leaveAccount()));
};
