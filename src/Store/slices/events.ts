import {createSlice} from '@reduxjs/toolkit';

import type {CalendarEvent} from '@/contract/attendance';
import type {NewsRecord} from '@/contract/messages';

import {operationsOf} from '../operations';

type EventsState = {
  events: CalendarEvent[];
  news: NewsRecord[];
  loading: boolean;
};

const initialState: EventsState = {
  events: [],
  news: [],
  loading: true,
};

const {data, raise} = operationsOf(initialState);

export const events = createSlice({
  name: 'events',
  initialState,
  reducers: {
    setEvents: data('events', 'loading'),
    setNews: data('news', 'loading'),
    eventsLoading: raise('loading'),
  },
});
