import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { useModalDialogContext } from 'App/Components/Overlays/ModalDialog/context';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { t } from 'App/I18n/i18n';
import type { TemporaryAsset } from 'App/Mappers/Contribute/records';
import { useGuardedWork } from 'App/Navigation/unfinishedWork';
import { useRequest } from 'App/Requests/useRequest';
import { useLeave } from 'App/Skeleton/useLeave';
import { removeContribution, stopContributeUpload } from 'App/Store/Contribute/actions';
import { ContributeReducerSelectors } from 'App/Store/Contribute/selectors';
import type { AnyRequest } from 'App/Store/core/action';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import { generateUUID } from 'App/Utils/Basics/TextHelpers';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';
import { showContributeCancelDialog } from 'App/Utils/Overlays/Alerts';

import { useGoForward } from './useGoForward';

interface FirstStep {
  /** The request that makes the asset. */
  toRequest: (common: { key: string; callbacks: ActionCallbacks<string> }) => AnyRequest;
  /** What the later steps know of the asset. */
  asset: Omit<TemporaryAsset, 'id'>;
  /** Leaving would lose something. */
  isDirty: boolean;
  onLeave?: () => void;
}

/** What the link's and the file's screen have in common: making the asset and going on, or giving up. */
export const useFirstStep = ({ toRequest, asset, isDirty, onLeave }: FirstStep) => {
  const dispatch = useAppDispatch();
  const dialogs = useModalDialogContext();
  const tell = useTell();
  const leave = useLeave();
  const { goForward, tellIfGone } = useGoForward();
  const navigation = useNavigation();
  const [key] = useState(generateUUID);
  /** What the steps above this one work on. */
  const madeId = useRef<string>(undefined);
  const isLastStep = !useAppSelector(ContributeReducerSelectors.hasSkillStep) && asset.isPrivate;

  const [create, isLoading] = useRequest(toRequest, {
    onDone: () => isLastStep && tellIfGone(t('mobile.Your content has been saved successfully')),
  });
  const callbacks: ActionCallbacks<string> = {
    onSuccess(id) {
      // The question whether to give up may be open, and comes too late.
      dialogs.hideModalDialog(true);
      madeId.current = id;
      goForward({ ...asset, id });
    },
    onError: ({ message }) => tell(message || t('mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN'), { isError: true }),
  };

  const giveUp = () => {
    if (isLoading) dispatch(stopContributeUpload(key));
    onLeave?.();
    leave();
  };
  const question = t(
    'mobile.Are you sure you want to delete the content you were sharing? The options you configured during this process will be lost,',
  );

  const askToLeave = (goOn: () => void) => {
    const onAction = () => {
      if (madeId.current && !navigation.isFocused()) dispatch(removeContribution({ id: madeId.current }));
      goOn();
    };
    showContributeCancelDialog({ ...dialogs, content: question, onAction });
  };
  // What goes up already does so without this screen.
  const askFirst = useGuardedWork(isDirty, askToLeave, isLoading);

  return {
    uploadKey: key,
    isLoading,
    isLastStep,
    onNext() {
      Keyboard.dismiss();
      create({ key, callbacks });
    },
    onClose() {
      Keyboard.dismiss();
      askFirst(giveUp);
    },
  };
};
