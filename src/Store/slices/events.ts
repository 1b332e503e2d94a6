import type {CalendarEvent} from '@/contract/attendance';
import type {NewsRecord} from '@/contract/messages';

import {data, raise, slice} from '../slice';

type EventsState = {
  events: CalendarEvent[];
  news: NewsRecord[];
  loading: boolean;
};

const initial: EventsState = {
  events: [],
  news: [],
  loading: true,
};

export const events = slice('events', initial, {
  setEvents: data('events', 'loading'),
  setNews: data('news', 'loading'),
  eventsLoading: raise('loading'),
});
