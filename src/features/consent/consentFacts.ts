import type {ChipColours} from '@/components/lists/StatusChip';
import type {Id} from '@/contract/common';
import type {ConsentFormRecord} from '@/contract/consent';
import {sameId} from '@/lib/sameId';
import type {FileToSend} from '@/platform/formFile';
import type {FormPart} from '@/services/http/uploadForm';
import {chipColours} from '@/styling/statusColours';

export const ConsentStatus = {pending: 1, accepted: 2, rejected: 3} as const;

/** The tabs of the list, and what each shows; the first shows all. */
export const consentTabs: readonly [name: string, statusid?: Id][] = [
  ['All'],
  ['Approved', ConsentStatus.accepted],
  ['Pending', ConsentStatus.pending],
  ['Rejected', ConsentStatus.rejected],
];

export const formsOfTab = (forms: readonly ConsentFormRecord[], tab: number) => {
  const statusid = consentTabs[tab]?.[1];
  return statusid === undefined ? forms : forms.filter(form => sameId(form.statusid, statusid));
};

/** What the server calls the two answers, and what the app calls them. */
const names: Record<string, string> = {Accept: 'Accepted', Reject: 'Rejected'};

const colours: Record<Id, ChipColours> = {
  [ConsentStatus.pending]: chipColours.waiting,
  [ConsentStatus.rejected]: chipColours.bad,
};

export const statusOf = ({status_name = '', statusid = ''}: ConsentFormRecord) => ({
  text: names[status_name] ?? status_name,
  colours: colours[statusid] ?? chipColours.good,
});

/** The list with an answer that the school has taken. */
export const withAnswer = (
  forms: readonly ConsentFormRecord[],
  id: Id,
  statusid: Id,
): ConsentFormRecord[] => {
  const status_name = sameId(statusid, ConsentStatus.rejected) ? 'Reject' : 'Accept';
  return forms.map(form => (sameId(form.id, id) ? {...form, statusid, status_name} : form));
};

/** A rejection travels as plain text; remarks that the form does not have as the word null. */
export const rejectionOf = ({id, remarks}: ConsentFormRecord): FormPart[] => [
  ['statusid', ConsentStatus.rejected],
  ['updated_declaration_detail', 'Details'],
  ['remarks', String(remarks ?? null)],
  ['id', id],
];

/** An acceptance has its texts as JSON, in quotes. */
export const acceptanceOf = (
  form: ConsentFormRecord,
  statusid: Id,
  signature: FileToSend,
): FormPart[] => [
  ['file', signature],
  ['statusid', JSON.stringify(statusid)],
  ['updated_declaration_detail', JSON.stringify(form.declaration_detail_wh ?? '')],
  ['remarks', JSON.stringify(form.remarks ?? null)],
  ['id', JSON.stringify(form.id)],
];

/** Whether the digits typed are the code that was sent, as a number or as text. */
export const isCode = (typed: string, sent: Id | undefined) => {
  const digits = typed.trim();
  return (
    /^\d+$/.test(digits) && (typeof sent === 'number' ? Number(digits) === sent : digits === sent)
  );
};
