import {newsReply} from '@/contract/messages';
import {apiClient} from '@/services/http/apiClient';
import {RequestFailure} from '@/services/http/createClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/** For whom and how many is part of the stored path. */
export const newsList = async () => {
  const path = resolveRoute('studentNews.newsList');
  const reply = await apiClient.get(path, newsReply);
  if (!reply?.success) {
    throw new RequestFailure('GET', path, 200, reply);
  }
  return reply;
};
