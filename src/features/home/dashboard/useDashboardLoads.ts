import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {useIsInFront} from '@/components/states/useIsInFront';
import {useIsEmployee} from '@/components/text/userType';
import {useToday} from '@/components/text/useToday';
import {failureText} from '@/lib/failureText';
import {useOnline} from '@/platform/network';
import {showToast} from '@/platform/toast';
import {useIsOpen} from '@/platform/useIsOpen';
import {useAppSelector} from '@/Store/hooks';

import {
  checkSession,
  loadAlerts,
  loadLocation,
  loadNotifications,
  loadParentDesk,
  loadSocialConnect,
  loadStudent,
} from './dashboardLoads';

/** A spinner that turns longer tells nothing new. */
const longestSpin = 4000;

/** What changed under a screen that covers the dashboard can wait so long: short visits ask for nothing. */
const coverTime = 5000;

/** Whether what stands on the phone can be fresh: the app is open and has a connection. */
const useIsAwake = () => {
  const isOpen = useIsOpen();
  return useOnline() && isOpen;
};

/**
 * Keeps the student's record, alerts and notifications fresh, and shows what went wrong.
 * The live preview in the side menu loads only when it is told to, and an employee has no such record.
 */
export const useDashboardLoads = (isPreview = false) => {
  // Another school may give the same number.
  const profile = useAppSelector(
    ({dashboard}) => `${dashboard.dataOwner} ${dashboard.dashboardData?.studentprofileid}`,
  );
  const isInFront = useIsInFront();
  const isAwake = useIsAwake();
  const today = useToday().valueOf();
  // An app that was left open over night asks anew when somebody looks at it.
  const seenOn = isInFront && isAwake ? today : undefined;
  const isEmployee = useIsEmployee();
  const [loadedProfile, setLoadedProfile] = useState('');
  const [isRefreshing, setIsRefreshing] = useState(false);
  const spin = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isSeen = useRef(true);

  /** What fails while another screen lies over the dashboard is that screen's to tell. */
  const report = async (load: typeof loadStudent) => {
    const {isKept, failure} = await load();
    const text = failure ? failureText(failure) : undefined;
    if (text && isSeen.current) {
      showToast({text, kind: 'danger'});
    }
    return isKept;
  };

  const loadEverything = () => {
    const student = report(loadStudent);
    void report(loadAlerts);
    void report(loadParentDesk);
    void report(loadSocialConnect);
    void loadLocation();
    void loadNotifications();
    return student;
  };

  const refresh = async () => {
    clearTimeout(spin.current);
    spin.current = setTimeout(() => setIsRefreshing(false), longestSpin);
    setIsRefreshing(true);
    if (isEmployee || (await loadEverything())) {
      setIsRefreshing(false);
    }
  };

  const onStudent = useEffectEvent(() => {
    if (isEmployee) {
      return;
    }
    if (isPreview) {
      void loadNotifications();
    } else {
      void loadEverything().then(() => setLoadedProfile(profile));
    }
  });

  const onFocusChange = useEffectEvent(() => {
    if (isPreview || isEmployee) {
      return;
    }
    void report(loadStudent);
    void report(loadAlerts);
    void loadNotifications();
    if (isInFront) {
      void checkSession();
    }
  });

  useEffect(() => onStudent(), [profile]);
  useEffect(() => {
    isSeen.current = isInFront;
    if (isInFront) {
      if (seenOn) {
        onFocusChange();
      }
      return;
    }
    const timer = setTimeout(() => onFocusChange(), coverTime);
    return () => clearTimeout(timer);
  }, [isInFront, seenOn]);
  useEffect(() => () => clearTimeout(spin.current), []);

  return {isLoading: !isPreview && !isEmployee && loadedProfile !== profile, isRefreshing, refresh};
};
