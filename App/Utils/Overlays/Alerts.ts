import type { ReactNode } from 'react';

import { t } from 'App/I18n/i18n';

import { type DialogFunctions, showNotice } from './showNotice';
import { showQuestion } from './showQuestion';

interface AlertParams extends DialogFunctions {
  content: ReactNode;
  /** Runs once the learner has read it. */
  onAction?: () => void;
}

const showAlert = ({ content, onAction, ...dialogs }: AlertParams): void =>
  showNotice(dialogs, { content, onRead: onAction });

// What several screens tell, by its occasion. They look alike today; each can change without the others.
export const showErrorAlert = showAlert;
export const showNotMobilePlayableAlert = showAlert;
export const showInvalidLocationAlert = showAlert;
export const showNoCompatibleAppAlert = showAlert;
export const showComingSoon = showAlert;

export const showCourseIsLockedAlert = ({ content, ...dialogs }: AlertParams): void =>
  showNotice(dialogs, { title: t('myteam.HEADS UP'), content });

/** Asks before a half-filled contribution is given up. */
export const showContributeCancelDialog = ({ content, onAction, ...dialogs }: Required<AlertParams>): void =>
  showQuestion(dialogs, {
    title: t('share5813.Delete Content Sharing'),
    content,
    label: t('standard.Delete'),
    isDestructive: true,
    action: onAction,
  });
