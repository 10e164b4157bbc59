import { useNavigation } from '@react-navigation/native';

import { useNotice } from 'App/Components/Overlays/ModalDialog/useNotice';
import { t } from 'App/I18n/i18n';
import { isClientError } from 'App/Utils/Errors/ErrorHelpers';
import type { TaskFailure } from 'App/Utils/Errors/Failure';

/** A refusal in words of the screen's own; without them, the platform's words stand. */
export type ToReason = (failure: TaskFailure) => string | undefined;

/**
 * For what a screen can't do without. When the platform refuses it, another try would change nothing: an alert tells the
 * reason and leaves. Answers whether the failure was such a refusal.
 */
export const useRefusal = (leave: () => void, toReason?: ToReason) => {
  const navigation = useNavigation();
  const showNotice = useNotice();
  return (failure: TaskFailure): boolean => {
    if (!isClientError(failure.code)) return false;
    const content = toReason?.(failure) ?? failure.message ?? t('mobile.Whoops, there is nothing here');
    if (navigation.isFocused()) showNotice({ content, onRead: leave });
    return true;
  };
};
