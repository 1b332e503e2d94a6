import {useUserType} from '@/components/text/userType';
import {getDomain} from '@/services/http/apiClient';
import {useAppSelector} from '@/Store/hooks';

import type {Side} from './albums';

/** From which side the signed-in user sees the photos. */
export const useSide = (isfromTeacher = false): Side => {
  const isTeacher = useUserType();
  const domain = useAppSelector(getDomain);
  return !isfromTeacher ? 'student' : isTeacher ? 'teacher' : {domain};
};
