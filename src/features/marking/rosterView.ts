import type {Id} from '@/contract/common';
import {matchesText} from '@/lib/matchesText';
import {sameId} from '@/lib/sameId';
import {sortedBy} from '@/lib/sortedBy';

export type RosterRow = {name?: Id | null; statusid?: Id | null};

/** One way to order a roster: texts compare letter by letter, capitals first, and numbers as numbers. */
export type Order<Row> = {name: string; key: (row: Row) => Id | null | undefined};

/**
 * Who of a roster is shown, by their places in it, and what chose them. The choice stands until the
 * next one: whoever is marked stays in sight, also when a filter no longer fits.
 */
export type View<Row> = {
  text: string;
  statusid?: Id;
  order?: Order<Row>;
  shown?: readonly number[];
};

export const everybody = {text: ''};

const placesOf = (rows: readonly unknown[]) => rows.map((_, place) => place);

/** Those who are shown, in their order. */
export const shownOf = <Row>(rows: readonly Row[], {shown}: View<Row>) => shown ?? placesOf(rows);

const ordered = <Row>(rows: readonly Row[], places: readonly number[], order?: Order<Row>) =>
  sortedBy(places, place => order?.key(rows[place]!) ?? '');

const choose = <Row extends RosterRow>(rows: readonly Row[], choice: View<Row>): View<Row> => {
  const {text, statusid, order} = choice;
  const found = placesOf(rows).filter(place => {
    const row = rows[place]!;
    const fits = statusid === undefined || sameId(row.statusid, statusid);
    return fits && matchesText<RosterRow>(row, ['name'], text);
  });
  return {...choice, shown: ordered(rows, found, order)};
};

/** Whom a filter shows; a search or an order before it ends. */
export const filtered = <Row extends RosterRow>(
  rows: readonly Row[],
  statusid: Id | undefined,
): View<Row> => (statusid === undefined ? everybody : choose(rows, {text: '', statusid}));

/** Whom a text finds: among `within`, or among all. Without a text everybody shows again. */
export const searched = <Row extends RosterRow>(
  rows: readonly Row[],
  text: string,
  within: View<Row> = everybody,
): View<Row> => (text ? choose(rows, {...within, text}) : everybody);

/** Orders those whom `within` shows, or all. */
export const sorted = <Row>(
  rows: readonly Row[],
  order: Order<Row>,
  within: View<Row> = everybody,
): View<Row> => ({...within, order, shown: ordered(rows, shownOf(rows, within), order)});
