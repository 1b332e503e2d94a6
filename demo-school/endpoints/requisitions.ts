/*
 * Lets staff list requisitions, read the items of one and decide on it. The three handlers share
 * the records that requisitionsOf builds from the samples: a decision changes them in place, and
 * later lists and item requests show it as long as kept hands back the same records for a school.
 * A client takes id and type from the list, and sends item ids and quantities back unchanged with
 * its decision.
 */
import type {ApiReply} from '../../src/contract/common';
import type {Sent} from '../../src/contract/kinds';
import type {
  ApprovalRequisition,
  ItemUpdate,
  RequisitionItem,
  requisitionItemsReply,
  requisitionsReply,
} from '../../src/contract/requisitions';
import {daysAgo, DMY} from '../core/dates';
import {checkEmployee} from '../core/decisions';
import {done, filled, onlyFields, required, type Endpoints} from '../core/endpoints';
import {refuse} from '../core/request';
import {kept, type School} from '../core/schools';
import {
  decidedMeanwhile,
  goods,
  requisitions as samples,
  requisitionStatuses,
  stores,
  works,
} from '../data/requisitions';
import {colleagues} from '../data/roster';

/**
 * The list strips both added fields; the lines go out through the items request, the flag in no
 * reply.
 */
type Kept = ApprovalRequisition & {lines: RequisitionItem[]; isDecidedSoon: boolean};

/**
 * Goods start over when count exceeds their number, works do not: a work order with more items
 * than works has entries would fail on unpacking undefined.
 */
const linesOf = (type: string, count: number, first: number): RequisitionItem[] =>
  Array.from({length: count}, (_, place) => {
    const [name, code, quantity, remarks] =
      type === 'Work Order' ? [works[place]!, '', 1, ''] : goods[place % goods.length]!;
    // Tells repeated goods apart: with ten goods, place 12 would be in round 1 and its name would
    // end in (2).
    const round = Math.floor(place / goods.length);
    // Ids alternate between number and text: with first 30100 they run 30100, '30101', 30102.
    return {
      requisitionitemid: place % 2 ? String(first + place) : first + place,
      itemtype: round ? `${name} (${round + 1})` : name,
      itemcode: code,
      quantity,
      // nobody has thought about every third one yet
      ...(place % 3 !== 2 && {approval_quantity: quantity}),
      initiatepo: code.includes('(0)'),
      remarks,
    };
  });

const requisitionsOf = kept((school: School): Kept[] =>
  samples.map((sample, place) => {
    // Place 0 becomes 301 with REQ-0512, place 1 becomes '302' with REQ-0509. Item ids start at a
    // hundred times this id, so they stay distinct while a requisition has at most 100 items.
    const id = 301 + place;
    // Place 7 gives ' 11:22', with the leading space that parts it from the date.
    const time = sample.priority === 'Medium' ? '' : ` ${10 + (place % 6)}:${15 + place}`;
    return {
      id: place % 2 ? String(id) : id,
      requistionno: `REQ-${String(512 - place * 3).padStart(4, '0')}`,
      requistiontype: sample.type,
      requistionbyname: sample.by === undefined ? '' : colleagues(school)[sample.by]!.name,
      date: daysAgo(sample.ago).format(DMY) + time,
      requireddate: daysAgo(-sample.needed).format(DMY),
      priorityname: sample.priority,
      storeid: String(stores[sample.store ?? 0]!.id),
      statusid: requisitionStatuses[sample.status ?? 0]!.id,
      lines: linesOf(sample.type, sample.items, id * 100),
      isDecidedSoon: place === decidedMeanwhile,
    };
  }),
);

/**
 * Compares as text because every other id is a number.
 */
const requisitionOf = (school: School, id: string) =>
  requisitionsOf(school).find(one => String(one.id) === id) ??
  refuse(404, 'There is no such requisition');

/** Checks them all first: of a refused request nothing is kept. */
const change = ({lines}: Kept, updates: ItemUpdate[]) => {
  const changes = updates.map(update => {
    onlyFields(update, 'requisitionitemid', 'initiatepo', 'quantity', 'approval_quantity');
    const {requisitionitemid, initiatepo, quantity, approval_quantity} = update;
    // The id must come back in the type it was sent in: '30101' finds its line, the number 30101
    // does not.
    const line = lines.find(one => one.requisitionitemid === requisitionitemid);
    // Text such as '3' is accepted too. A missing or unreadable quantity becomes NaN, which the
    // negated comparison below refuses, while a plain "less than 0" would let it pass.
    const approved = Number(approval_quantity);
    if (
      !line ||
      line.quantity !== quantity ||
      !(approved >= 0) ||
      typeof initiatepo !== 'boolean'
    ) {
      return refuse(400, 'Please check the items');
    }
    return {line, approved: {initiatepo, approval_quantity: approved}};
  });
  // If two updates name the same line, the later one wins.
  changes.forEach(({line, approved}) => Object.assign(line, approved));
};

export const requisitions: Endpoints = {
  staff: {
    'GET api/employee/Inventory_Approval_Requisitions': ({
      school,
      query,
    }): Sent<typeof requisitionsReply> => {
      onlyFields(query);
      return {
        ...done,
        data: {
          inventory_approval_requisitions: requisitionsOf(school).map(
            ({lines: _lines, isDecidedSoon: _soon, ...one}) => one,
          ),
          store_array: stores,
          status_array: requisitionStatuses,
        },
      };
    },
    'POST api/employee/Requisition_Items': ({
      school,
      fields,
    }): Sent<typeof requisitionItemsReply> => {
      onlyFields(fields, 'requistionid', 'requisitiontype');
      const {requistiontype, lines} = requisitionOf(school, filled(fields, 'requistionid'));
      // The request spells this field differently from the record, and both spellings belong to
      // the contract.
      if (fields.requisitiontype !== (requistiontype === 'Work Order' ? '2' : '1')) {
        refuse(400, 'This requisition is of another type');
      }
      return {...done, data: {item_array: lines}};
    },
    'POST api/employee/Update_Approval_Requisitions': (call): ApiReply => {
      const {school, employee, query, names} = call;
      onlyFields(query, 'item_array', 'employeeid', 'statusid', 'id', 'remarks');
      checkEmployee(employee, query);
      if (names.length) {
        refuse(400, 'This request has no body');
      }
      required(query, 'remarks');
      const one = requisitionOf(school, filled(query, 'id'));
      const status = requisitionStatuses.find(({id}) => String(id) === query.statusid);
      // The first decision on this one fails and sets the fourth status instead. The flag is
      // cleared with it, so a second attempt goes through normally.
      if (one.isDecidedSoon) {
        Object.assign(one, {isDecidedSoon: false, statusid: requisitionStatuses[3]!.id});
        return {success: false, message: 'The principal has rejected this requisition meanwhile'};
      }
      change(one, JSON.parse(filled(query, 'item_array')) as ItemUpdate[]);
      one.statusid = status?.id ?? refuse(400, 'There is no such status');
      return done;
    },
  },
};
