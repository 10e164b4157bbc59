import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';

import { BuiltInPageId } from 'App/Navigation/Screens';
import type { CardData } from 'App/Pages/Cards/CardData.types';
import {
  generateGridCardDataForAssetsConverting,
  generateGridCardDataForAssetsInUploading,
} from 'App/Pages/Cards/CardDataGenerators';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { stopContributeUpload, stopContributeUploadSuccess } from 'App/Store/Contribute/actions';
import { ContributeReducerSelectors } from 'App/Store/Contribute/selectors';
import { none } from 'App/Store/core/none';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';

import { useWidgetEvents } from '../shared/useWidgetEvents';

const POLL_MS = 3000;

interface Input {
  uidPage: string;
  /** The channel is the learner's own. */
  isOwn: boolean;
  isLoading: boolean;
  /** On the page "My channel" it also brings the list of conversions up to date. */
  loadAgain: () => void;
}

const useConversionPoll = ({ uidPage, isOwn, isLoading, loadAgain }: Input, isConverting: boolean) => {
  const [isInView, setIsInView] = useState(false);
  useWidgetEvents(uidPage, { onFocus: () => setIsInView(true), onBlur: () => setIsInView(false) });
  const isOwnPage = useAppSelector(AppConfigReducerSelectors.getSelectedPage) === BuiltInPageId.MY_CHANNEL_PAGEID;
  const isWatching = isOwn && isOwnPage && isInView;

  const onTick = useEffectEvent(() => !isLoading && loadAgain());
  const wasPolling = useRef(false);
  useEffect(() => {
    // The list that came before the last conversion ended doesn't have its asset yet.
    if (wasPolling.current && isWatching) loadAgain();
    wasPolling.current = isWatching && isConverting;
    if (!wasPolling.current) return undefined;
    const timer = setInterval(() => onTick(), POLL_MS);
    return () => clearInterval(timer);
  }, [isWatching, isConverting, loadAgain]);
};

/** The cards of what the learner has shared and the platform doesn't list yet. */
export const useContributions = (input: Input): CardData[] => {
  const { isOwn } = input;
  const dispatch = useAppDispatch();
  const converting = useAppSelector((state) =>
    isOwn ? ContributeReducerSelectors.getAssetsInConverting(state) : none,
  );
  const uploading = useAppSelector((state) => (isOwn ? ContributeReducerSelectors.getAssetsInUploading(state) : none));
  useConversionPoll(input, converting.length > 0);

  return useMemo(
    () => [
      ...converting.map(generateGridCardDataForAssetsConverting),
      ...uploading.map((item) =>
        generateGridCardDataForAssetsInUploading({
          item,
          // A failed upload has no task left to stop.
          onStopUpload: ({ key, error }) => dispatch((error ? stopContributeUploadSuccess : stopContributeUpload)(key)),
        }),
      ),
    ],
    [converting, uploading, dispatch],
  );
};
