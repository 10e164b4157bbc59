import { useEffect, useState } from 'react';

import { useSteady } from 'App/Components/hooks/useSteady';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { CommentItemFilterType } from 'App/Mappers/Comments/records';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { useLoad } from 'App/Requests/useLoad';
import { useRecordRead } from 'App/Requests/useRecordRead';
import * as Actions from 'App/Store/Asset/actions';
import { AssetReducerSelectors } from 'App/Store/Asset/selectors';
import { useAppSelector, useAppStore } from 'App/Store/hooks';
import { COMMENT_SORTING_DESCENDING } from 'App/Utils/Constants/filters';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import type { TaskFailure } from 'App/Utils/Errors/Failure';

import { toAssetRefusal } from '../shared/toAssetRefusal';

export type AssetScreenProps = ScreenProps<typeof Screen.ASSET>;

const newestTwo = {
  sortDirection: COMMENT_SORTING_DESCENDING,
  type: CommentItemFilterType.COMMENT_AND_QUESTIONS,
  onlyLast: true,
};

/** Reads the asset, its related items and its newest comments whenever the screen comes into view. */
export const useAssetRead = ({ navigation, route: { params } }: AssetScreenProps) => {
  const { assetId } = params;
  const store = useAppStore();
  const { showGenericErrorSnackbar } = useSnackbarContext();
  const [loadRelated, relatedStatus] = useLoad(Actions.getRelated);
  const [loadComments, commentsStatus] = useLoad(Actions.getComments);
  // What an earlier visit left may be the platform's record where the downloaded one is needed, or the other way round.
  const [hasBegun, setHasBegun] = useState(false);
  const asset = useAppSelector((state) => (hasBegun ? AssetReducerSelectors.getAsset(state, assetId) : undefined));
  const [hasSideFailure, setHasSideFailure] = useState(false);

  // Not on unmounting: by then a screen of the same asset below has begun a read of its own.
  const leave = useSteady(() => {
    store.dispatch(Actions.getAssetCancel(assetId));
    store.dispatch(Actions.getRelatedCancel(assetId));
    store.dispatch(Actions.getCommentsCancel(assetId));
    navigation.goBack();
  });

  const {
    load: loadAsset,
    status,
    pageStatus,
  } = useRecordRead(Actions.getAsset, {
    record: asset,
    leave,
    toReason: toAssetRefusal,
  });

  // Related items and comments never close the screen. Their failure is told once, and only over an asset that shows.
  const tellsSideFailure = hasSideFailure && status === 'ready';
  useEffect(() => {
    if (tellsSideFailure) showGenericErrorSnackbar();
  }, [tellsSideFailure, showGenericErrorSnackbar]);

  const onSideError = ({ code }: TaskFailure) => {
    if (code !== ErrorCodes.CONNECTION_ERROR) setHasSideFailure(true);
  };

  const reloadRelated = useSteady(() => loadRelated(assetId, { onError: onSideError }));
  const reloadComments = useSteady(() => loadComments({ assetId, ...newestTwo, callbacks: { onError: onSideError } }));
  const reload = useSteady(() => {
    setHasSideFailure(false);
    loadAsset(assetId);
    reloadRelated();
    reloadComments();
  });

  const onWillFocus = () => {
    if (!hasBegun) store.dispatch(Actions.resetAssetDataFromReducer(assetId));
    setHasBegun(true);
    reload();
  };

  return {
    asset,
    pageStatus,
    relatedStatus,
    commentsStatus,
    reload,
    reloadRelated,
    reloadComments,
    onWillFocus,
    leave,
  };
};

export type AssetRead = ReturnType<typeof useAssetRead>;
