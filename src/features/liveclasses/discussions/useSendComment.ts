import {useEffect, useRef, useState} from 'react';
import {useStore} from 'react-redux';

import type {LocalAttachment} from '@/components/files/pickAttachments';
import {asOneUser} from '@/components/forms/asOneUser';
import {briefly} from '@/components/forms/settling';
import {useDraft} from '@/components/forms/useDraft';
import {useReason} from '@/components/forms/useReason';
import {saysYes, useSending} from '@/components/forms/useSending';
import {answerTimeout, useSendOnce} from '@/components/forms/useSendOnce';
import {useToldElsewhere} from '@/components/forms/useToldElsewhere';
import {useUnsent} from '@/components/states/useUnsent';
import type {Id} from '@/contract/common';
import type {DiscussionCommentRecord, DiscussionCommentsReply} from '@/contract/liveclasses';
import {NotSent, wentWrong} from '@/lib/failureText';
import {isTextOf} from '@/lib/html/htmlText';
import {readStoredFiles} from '@/lib/readStoredFiles';
import {sameId} from '@/lib/sameId';
import {showToast} from '@/platform/toast';
import {useAppSelector} from '@/Store/hooks';
import {useStudent} from '@/Store/people';
import type {RootState} from '@/Store/reducer';
import {studentDiscussionList, type UnsentComment} from '@/Store/slices/studentDiscussionList';

import {fetchStudentDiscussionComment, noFile, SaveStudentComment} from './discussionService';

type Options = {
  discussionid: Id;
  /** the discussion, once it is loaded */
  thread: DiscussionCommentsReply | undefined;
  onSent: () => void;
  /** Without files a comment is text alone. Leaving the screen cancels the sending of files. */
  files?: readonly LocalAttachment[];
};

const notSent = 'Your comment was not sent.';

type Rows = readonly DiscussionCommentRecord[] | undefined;
const commentsOf = (thread: DiscussionCommentsReply) => thread.data?.comment_array ?? [];

/**
 * Sends what the user writes into a discussion, one comment at a time. A text that was not
 * sent stands in the field again when its discussion opens, unless the thread shows it.
 */
export const useSendComment = ({discussionid, thread, onSent, files}: Options) => {
  const {dispatch, getState} = useStore<RootState>();
  const {studentprofileid} = useStudent();
  const place = [studentprofileid, discussionid].join();
  const kept = useAppSelector(state => state.studentDiscussionList.unsent[place]);
  /** One with a file ends with its page. */
  const [keptHere, setKeptHere] = useState<UnsentComment>();
  const unsent = files ? keptHere : kept;
  const keep = (comment?: UnsentComment) =>
    files
      ? setKeptHere(comment)
      : void dispatch(studentDiscussionList.actions.setUnsent({[place]: comment}));

  const [typed, setTyped] = useState<string>();
  /** the last one that this page has sent */
  const [sent, setSent] = useState<UnsentComment>();
  /** What is typed after one was sent, or has turned up, is another comment, even with the same words. */
  const [turn, setTurn] = useState(0);
  const [progress, setProgress] = useState(0);
  const request = useRef<AbortController>(null);
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      request.current?.abort();
    };
  }, []);

  const isIt = (row: DiscussionCommentRecord, comment: string) =>
    sameId(row.studentprofileid, studentprofileid) &&
    isTextOf(row.comment, comment) &&
    readStoredFiles(row.attachment).length === (files?.length ?? 0);
  const countIn = (rows: Rows, comment: string) => rows?.filter(row => isIt(row, comment)).length;
  const before = thread && commentsOf(thread);
  /** Whether the one that was kept is in the thread all the same: only its answer got lost. */
  const hasArrived = (rows: Rows, comment: string) =>
    comment === unsent?.text && (countIn(rows, comment) ?? 0) > (unsent.count ?? Number.MAX_VALUE);

  const written = typed ?? unsent?.text ?? '';
  const isThere = hasArrived(before, written);

  const post = async (comment: string, _turn: number) => {
    request.current = files ? new AbortController() : null;
    const reply = await SaveStudentComment(
      studentprofileid,
      discussionid,
      comment,
      files ?? noFile,
      {onProgress: setProgress, signal: request.current?.signal},
    );
    return reply && {...reply, success: reply.message === 'Successfully Saved'};
  };
  const load = async () => commentsOf(await fetchStudentDiscussionComment(discussionid));
  const postOnce = useSendOnce(post, {before, load, isIt});

  /** A kept one may have arrived all the same, perhaps after the thread came. */
  const deliver = (comment: string) =>
    asOneUser(async checkUser => {
      const isKept = comment === unsent?.text;
      const isCounted = unsent?.count !== undefined;
      if (isKept && !isCounted && !sent) {
        postOnce.doubtNext();
      }
      // Without a newer list the one on the page tells.
      const newest = async () =>
        before ? ((await briefly(load(), answerTimeout)) ?? before) : load();
      const isThere = isKept && isCounted && hasArrived(await newest(), comment);
      checkUser();
      const reply = isThere ? {} : await postOnce.send(comment, turn);
      if (!saysYes(reply)) {
        throw new NotSent(reply?.message || wentWrong);
      }
      return reply;
    });

  const {run, busy, refusal} = useSending(
    async (comment: string) => {
      setProgress(0);
      const {dataOwner: owner} = getState().dashboard;
      const earlier = comment === unsent?.text ? unsent.count : undefined;
      const leaving = {text: comment, count: earlier ?? countIn(before, comment)};
      setSent(leaving);
      if (!files) {
        // A page that is opened meanwhile must not offer it again.
        setTyped(now => now ?? comment);
        keep();
      }
      try {
        await deliver(comment);
      } catch (failure) {
        // A user who has signed out leaves nothing behind, nor does one child to the next.
        if (getState().dashboard.dataOwner === owner) {
          keep(leaving);
          if (!files && !isOpen.current) {
            showToast({text: notSent, kind: 'danger'});
          }
        }
        throw failure;
      }
      keep();
      setTurn(now => now + 1);
      // What was typed meanwhile is the beginning of the next comment.
      setTyped((now = '') =>
        now.startsWith(comment) ? now.slice(comment.length).trimStart() : now,
      );
    },
    {onSent},
  );
  useToldElsewhere(refusal, notSent, 'Discussion Forum');
  const text = isThere ? '' : written;
  useUnsent(text !== '' || !!files);
  // The thread tells also after the next sign-in whether what was on its way has arrived.
  const draft = text ? {typed, unsent: busy ? sent : unsent} : undefined;
  useDraft(
    `${files ? 'DiscussionPreviewScreen' : 'DiscussionView'} ${discussionid}`,
    draft,
    own => {
      // What is on its way still belongs to the closed page, which also takes it away.
      if (files || own.typed !== own.unsent?.text) {
        setTyped(now => now ?? own.typed);
      }
      // Another photo is another comment, whatever became of the first.
      if (own.unsent && !files) {
        keep(own.unsent);
      }
    },
  );
  const reason = useReason(isThere ? undefined : refusal, text);
  return {
    text,
    setText: (next: string) => {
      setTyped(next);
      if (isThere) {
        setTurn(turn + 1);
      }
      if (unsent) {
        keep();
      }
    },
    send: () => void run(text),
    busy,
    refusal: reason?.text,
    progress,
  };
};
