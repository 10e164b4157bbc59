import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';

import * as AssetApi from 'App/Api/AssetApi';
import { useDelayedCall } from 'App/Components/hooks/useDelayedCall';
import { t } from 'App/I18n/i18n';
import type { TemporaryAsset } from 'App/Mappers/Contribute/records';
import { useLoad } from 'App/Requests/useLoad';
import { useRequest } from 'App/Requests/useRequest';
import { useLeave } from 'App/Skeleton/useLeave';
import { getChannelAndSuggestedUsers, resetChannelAndSuggestedUsers } from 'App/Store/Contribute/actions';
import { ContributeReducerSelectors as Selectors } from 'App/Store/Contribute/selectors';
import { TypeOfListToRender } from 'App/Store/Contribute/slice';
import { platformCall } from 'App/Store/core/platformCall';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { useGoForward } from '../shared/useGoForward';
import { getSelectedChannelsAndUsers, isAmong, type Recipient, toRecipientKey } from './recipients';

const TYPING_PAUSE_MS = 300;

const useRecipientSearch = (assetId: string) => {
  const dispatch = useAppDispatch();
  const [searchText, setSearchText] = useState('');
  const [answeredText, setAnsweredText] = useState<string>();
  const [send, status] = useLoad(getChannelAndSuggestedUsers);
  const load = () => send({ assetId, searchText, callbacks: { onSuccess: () => setAnsweredText(searchText) } });
  const delayed = useDelayedCall(load, TYPING_PAUSE_MS);

  const start = useEffectEvent(() => {
    dispatch(resetChannelAndSuggestedUsers());
    load();
    return delayed.cancel;
  });
  useEffect(() => start(), []);

  const isLoadingAll = useAppSelector(Selectors.getUserAndChannelSendingRequest);
  const isSearching = useAppSelector(Selectors.getSearchSendingRequest);
  const showsResults = useAppSelector(Selectors.getTypeOfListToRender) === TypeOfListToRender.SEARCH;
  return {
    searchText,
    /** The text that the lists are the results of; none while they are the suggestions. */
    resultsText: showsResults ? answeredText : undefined,
    channels: useAppSelector(Selectors.getChannelsInfo),
    people: useAppSelector(Selectors.getUsersSuggested),
    isLoading: isLoadingAll || (status === 'loading' && answeredText === undefined && !searchText),
    isSearching,
    hasFailed: status === 'failed',
    onTryAgain: load,
    onChangeText(text: string) {
      setSearchText(text);
      delayed.call();
    },
  };
};

export const useChoiceModel = (asset: TemporaryAsset) => {
  const leave = useLeave();
  const { goForward, tellIfGone } = useGoForward();
  const hasSkillStep = useAppSelector(Selectors.hasSkillStep);
  const [selected, setSelected] = useState<Recipient[]>([]);

  const onShared = () => {
    trackUserActivity(asset.type === 'link' ? 'BF_8_11_Contribute_link' : 'BF_8_10_Contribute_multimedia');
    if (asset.isKestrune) trackUserActivity('VD_SHARE_CONTENT');
    tellIfGone(t('standard.Your content has been shared successfully'));
  };
  const [share, isSharing] = useRequest(platformCall(AssetApi.updateAsset), { onDone: onShared });
  const [remove, isRemoving] = useRequest(platformCall(AssetApi.deleteAsset));
  const isBusy = isSharing || isRemoving;

  const onRemove = (key: string) => setSelected((last) => last.filter((other) => toRecipientKey(other) !== key));
  return {
    search: useRecipientSearch(asset.id),
    selected,
    isBusy,
    onRemove,
    onSelect(recipient: Recipient) {
      if (isAmong(selected, recipient)) onRemove(toRecipientKey(recipient));
      else setSelected([...selected, recipient]);
    },
    onPressShare() {
      Keyboard.dismiss();
      share({ ...asset, ...getSelectedChannelsAndUsers(selected) }, { onSuccess: () => goForward(asset) });
    },
    onClose() {
      if (isBusy) return;
      // The first step makes its asset anew; the skill step still needs this one.
      if (!hasSkillStep) remove({ id: asset.id }, { onSuccess: leave });
      else leave();
    },
  };
};

export type ChoiceModel = ReturnType<typeof useChoiceModel>;
