import {useState} from 'react';

import {useIsInFront} from '@/components/states/useIsInFront';
import type {Id} from '@/contract/common';
import type {StudentAttendanceStatus} from '@/contract/employee';
import {sameId} from '@/lib/sameId';
import {useBackButton} from '@/platform/backButton';

import type {RosterLook} from './rosterLook';
import {
  everybody,
  filtered,
  searched,
  shownOf,
  sorted,
  type Order,
  type RosterRow,
  type View,
} from './rosterView';

/** The search, the order and the filter of a roster: what they offer, and whom they show. */
export const useRosterView = <Row extends RosterRow>(
  pupils: readonly Row[],
  statuses: readonly StudentAttendanceStatus[],
  look: RosterLook<Row>,
) => {
  const [view, setView] = useState<View<Row>>(everybody);
  const [isSearching, setIsSearching] = useState(false);
  const within = look.isOneByOne ? undefined : view;

  /** A search that has ended leaves no field behind that names it. */
  const show = (next: View<Row>) => {
    setView(next);
    setIsSearching(isSearching && next.text !== '');
  };
  const setSearching = (isOpen: boolean) => {
    setIsSearching(isOpen);
    if (!isOpen && (view.text || look.isOneByOne)) {
      setView(everybody);
    }
  };
  useBackButton(() => {
    setSearching(false);
    return true;
  }, useIsInFront() && isSearching);

  const orders = look.orders.map((order, id) => ({...order, id}));
  const filters = [
    ...(look.filterAll ? [{id: '', name: look.filterAll}] : []),
    ...statuses.map(status => ({id: status.id, name: look.filterName(status)})),
  ];
  return {
    /** the places in the roster of those who are shown */
    shown: shownOf(pupils, view),
    /** changes with whatever was chosen */
    sought: [view.text, view.statusid, view.order?.name].join('|'),
    isSearching,
    setSearching,
    search: (text: string) => setView(searched(pupils, text, within)),
    orders,
    order: orders.find(({name}) => name === view.order?.name),
    setOrder: (order: Order<Row>) => show(sorted(pupils, order, within)),
    filters,
    filter: filters.find(({id}) => sameId(id, view.statusid)),
    setFilter: (id: Id) => show(filtered(pupils, id === '' ? undefined : id)),
    showEverybody: () => show(everybody),
  };
};
