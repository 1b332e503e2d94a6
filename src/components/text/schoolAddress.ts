import {sessionContext} from '@/services/http/apiClient';
import {joined} from '@/services/http/createClient';

/** The whole address of what a text names without a server: it lies on the school's own. */
export const schoolAddress = (address: string) =>
  /^[a-z][a-z\d+.-]*:/i.test(address)
    ? address
    : joined(sessionContext().domain, address.replace(/^(\.{1,2}\/)+/, ''));
