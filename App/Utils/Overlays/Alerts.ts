import type { ReactNode } from 'react';

import { t } from 'App/I18n/i18n';

import { type DialogFunctions, showNotice } from './showNotice';
import { showQuestion } from './showQuestion';

interface AlertParams extends DialogFunctions {
  content: ReactNode;
}

export const showCourseIsLockedAlert = ({ content, ...dialogs }: AlertParams): void =>
  showNotice(dialogs, { title: t('myteam.HEADS UP'), content });

/** Asks before a half-filled contribution is given up. */
export const showContributeCancelDialog = ({
  content,
  onAction,
  ...dialogs
}: AlertParams & { onAction: () => void }): void =>
  showQuestion(dialogs, {
    title: t('share5813.Delete Content Sharing'),
    content,
    label: t('standard.Delete'),
    isDestructive: true,
    action: onAction,
  });
