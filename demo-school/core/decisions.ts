import type {Id} from '../../src/contract/common';
import {filled} from './endpoints';
import {refuse} from './request';
import type {Teacher} from './schools';

type Request = {statusname?: string; statusid?: Id; isDecidedSoon?: boolean};

const statuses: Record<string, string> = {2: 'Approved', 3: 'Rejected'};

const setStatus = (one: Request, statusid: string) => {
  one.statusname = statuses[statusid] ?? refuse(400, `There is no status ${statusid}`);
  one.statusid = statusid;
};

/** Only a new request can be decided or withdrawn. Some are approved by somebody else just before that. */
export const mustBeNew = (one: Request) => {
  if (one.isDecidedSoon) {
    one.isDecidedSoon = false;
    setStatus(one, '2');
  }
  if (one.statusname?.toLowerCase() !== 'new') {
    refuse(400, `The principal has ${one.statusname?.toLowerCase()} this leave meanwhile`);
  }
};

export const decide = (one: Request, statusid: string) => {
  mustBeNew(one);
  setStatus(one, statusid);
};

/** The staff's requests name who sends them. */
export const checkEmployee = ({id}: Teacher, fields: Record<string, unknown>) => {
  if (filled(fields, 'employeeid') !== String(id)) {
    refuse(403, 'This is another employee');
  }
};
