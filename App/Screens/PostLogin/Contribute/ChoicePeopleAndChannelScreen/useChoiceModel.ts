import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';

import * as AssetApi from 'App/Api/AssetApi';
import * as ContributeApi from 'App/Api/ContributeApi';
import { useDelayedCall } from 'App/Components/hooks/useDelayedCall';
import { t } from 'App/I18n/i18n';
import type { ContributeChannel, SuggestedUser, TemporaryAsset } from 'App/Mappers/Contribute/records';
import { useLoad } from 'App/Requests/useLoad';
import { useRequest } from 'App/Requests/useRequest';
import { useLeave } from 'App/Skeleton/useLeave';
import { removeContribution } from 'App/Store/Contribute/actions';
import { ContributeReducerSelectors } from 'App/Store/Contribute/selectors';
import { platformCall, platformLoad } from 'App/Store/core/platformCall';
import { useAppSelector } from 'App/Store/hooks';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { useGoForward } from '../shared/useGoForward';
import { getSelectedChannelsAndUsers, isAmong, type Recipient, toRecipientKey } from './recipients';

const TYPING_PAUSE_MS = 300;

interface Answer {
  /** What was searched for; empty when these are the suggestions. */
  text: string;
  channels: ContributeChannel[];
  people: SuggestedUser[];
}

const useRecipientSearch = (assetId: string) => {
  const [searchText, setSearchText] = useState('');
  const [sentText, setSentText] = useState('');
  const [answer, setAnswer] = useState<Answer>({ text: '', channels: [], people: [] });
  const [send, status] = useLoad(platformLoad(ContributeApi.getRecipients));
  const load = () => send({ assetId, searchText }, { onSuccess: (found) => setAnswer({ ...found, text: searchText }) });
  const search = () => {
    setSentText(searchText);
    load();
  };
  const delayed = useDelayedCall(search, TYPING_PAUSE_MS);

  const start = useEffectEvent(() => {
    load();
    return delayed.cancel;
  });
  useEffect(() => start(), []);

  const isUnderWay = status === 'loading';
  return {
    ...answer,
    searchText,
    isLoading: isUnderWay && !sentText,
    isSearching: isUnderWay && sentText !== '',
    hasFailed: status === 'failed',
    onTryAgain: search,
    onChangeText(text: string) {
      setSearchText(text);
      delayed.call();
    },
  };
};

export const useChoiceModel = (asset: TemporaryAsset) => {
  const leave = useLeave();
  const { goForward, tellIfGone } = useGoForward();
  const hasSkillStep = useAppSelector(ContributeReducerSelectors.hasSkillStep);
  const [selected, setSelected] = useState<Recipient[]>([]);

  const onShared = () => {
    trackUserActivity(asset.type === 'link' ? 'BF_8_11_Contribute_link' : 'BF_8_10_Contribute_multimedia');
    if (asset.isKestrune) trackUserActivity('VD_SHARE_CONTENT');
    tellIfGone(t('standard.Your content has been shared successfully'));
  };
  const [share, isSharing] = useRequest(platformCall(AssetApi.updateAsset), { onDone: onShared });
  const [remove, isRemoving] = useRequest(removeContribution);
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
