import {getDomain} from '@/services/http/apiClient';
import {joined} from '@/services/http/createClient';
import {useAppSelector} from '@/Store/hooks';

/** The web address of a challan; nothing without its path. */
export const useChallanAddress = (report: string | undefined) => {
  const domain = useAppSelector(getDomain);
  return report && joined(domain, report);
};
