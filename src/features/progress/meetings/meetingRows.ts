import type {StudentPtmReply} from '@/contract/meetings';
import {sameId} from '@/lib/sameId';

/** The meetings under those who came, in the order of the attendees. */
export const meetingRows = ({data}: StudentPtmReply) =>
  (data?.ptmattendbylist ?? []).flatMap(({id, name}) =>
    (data?.ptm_details_list ?? [])
      .filter(({ptmattendby}) => sameId(ptmattendby, id))
      .map(({teacher_remark, parent_remark, recommendation}) => ({
        attenderName: name,
        teacher_remark,
        parent_remark,
        recommendation,
      })),
  );
