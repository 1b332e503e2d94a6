import {useEffect, useRef, useState} from 'react';

import type {LocalAttachment} from '@/components/files/pickAttachments';
import {useSending} from '@/components/forms/useSending';
import {useAppSelector} from '@/Store/hooks';
import {useStudent} from '@/Store/people';

import {noFile, SaveStudentComment} from './discussionService';

type Options = {
  onSent: () => void;
  /** Without files a comment is text alone. Leaving the screen cancels the sending of files. */
  files?: readonly LocalAttachment[];
};

/** Sends what the user writes into the selected discussion, one comment at a time. */
export const useSendComment = ({onSent, files}: Options) => {
  const {studentprofileid} = useStudent();
  const discussionid = useAppSelector(state => state.studentDiscussionList.selectedDiscussionId);
  const [text, setText] = useState('');
  const [progress, setProgress] = useState(0);
  const request = useRef<AbortController>(null);
  useEffect(() => () => request.current?.abort(), []);

  const {run, busy, refusal} = useSending(
    async (comment: string) => {
      setProgress(0);
      request.current = files ? new AbortController() : null;
      const reply = await SaveStudentComment(
        studentprofileid,
        discussionid,
        comment,
        files ?? noFile,
        {onProgress: setProgress, signal: request.current?.signal},
      );
      if (isSaved(reply)) {
        // What was typed meanwhile is the beginning of the next comment.
        setText(now => (now.startsWith(comment) ? now.slice(comment.length).trimStart() : now));
      }
      return reply;
    },
    {isSent: isSaved, onSent},
  );
  return {text, setText, send: () => void run(text), busy, refusal, progress};
};

const isSaved = (reply: {message?: string} | undefined) => reply?.message === 'Successfully Saved';
