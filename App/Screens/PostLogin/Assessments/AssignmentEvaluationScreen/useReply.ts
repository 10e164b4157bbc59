import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import { announce } from 'App/Components/Accessibility/announce';
import { toReplyTrack } from 'App/Mappers/Assignment/mappers';
import type { AssignmentSubmission } from 'App/Mappers/Assignment/records';
import { useUnsentWork } from 'App/Skeleton/useUnsentWork';

import { useAssignmentTrack } from '../shared/useAssignmentTrack';

/** The learner's one reply to an evaluation. What is typed stays until the platform has it. */
export const useReply = (loId: string, submission: AssignmentSubmission) => {
  const [sent, setSent] = useState(submission.learnerReply);
  const [text, setText] = useState('');
  const [isBarOpen, setIsBarOpen] = useState(false);
  const [track, isSending] = useAssignmentTrack(loId);
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidHide', () => setIsBarOpen(false));
    return () => subscription.remove();
  }, []);

  const canSend = text.trim() !== '';
  const askFirst = useUnsentWork(canSend && !sent, { isSending });
  const send = () => {
    if (!canSend) return;
    track(toReplyTrack(submission.id, text), () => {
      setSent(text);
      announce(text);
    });
    setIsBarOpen(false);
    Keyboard.dismiss();
  };
  return { sent, text, setText, isBarOpen, openBar: () => setIsBarOpen(true), canSend, isSending, send, askFirst };
};

export type Reply = ReturnType<typeof useReply>;
