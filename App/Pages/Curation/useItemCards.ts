import { useCallback } from 'react';
import { shallowEqual, useSelector } from 'react-redux';

import { useActionSheetContext } from 'App/Components/Overlays/ActionSheet/context';
import type { ChannelItem } from 'App/Mappers/Channels/records';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { DownloadReducerSelectors } from 'App/Store/Download/selectors';
import { useAppSelector } from 'App/Store/hooks';
import type { RootState } from 'App/Store/rootReducer';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { CardType } from 'App/Utils/Constants/CardType';

import type { CardData } from '../Cards/CardData.types';
import {
  generateCardDataByCoursesAndLP,
  generateCardDataByExternalContent,
  generateCardDataByMyAsset,
} from '../Cards/CardDataGenerators';
import { CardItemHelper } from '../Cards/CardItemHelper';
import { useArticleActions } from './useArticleActions';
import { type CardMenuInput, useCardMenu } from './useCardMenu';

const getDownloaded = (state: RootState) => DownloadReducerSelectors.getSlice(state).assetsDownloaded;
/** The ids alone: a download's progress is not shown, and must not make all cards anew. */
const getDownloading = (state: RootState) => Object.keys(DownloadReducerSelectors.getSlice(state).downloadProgress);

/** Gives the function that makes a channel's item a card with its menu. It is new only when cards would differ. */
export const useItemCards = (input: Omit<CardMenuInput, 'offersDownload'>) => {
  const userId = useAppSelector(SessionReducerSelectors.getLoggedUserId);
  const downloaded = useAppSelector(getDownloaded);
  const downloading = useSelector(getDownloading, shallowEqual);
  const languages = useAppSelector(AppConfigReducerSelectors.getActiveLanguages);
  const { openActionSheet } = useActionSheetContext();
  const onCardAction = useCardMenu({ ...input, offersDownload: true });
  const { share, exclude } = useArticleActions(input);

  return useCallback(
    (item: ChannelItem): CardData => {
      if (item._type === CardType.EXTERNAL_CONTENT) {
        return generateCardDataByExternalContent({
          item,
          openActionSheet,
          onPressShareKestruneAsset: share,
          onPressNotInterestingKestruneAsset: exclude,
        });
      }
      const isMine = String(CardItemHelper.getOwnerId(item)) === userId;
      if (item._type === CardType.COURSE_AND_LP)
        return generateCardDataByCoursesAndLP({ item, isMine, languages, onCardAction });
      return generateCardDataByMyAsset({
        item,
        isMine,
        onCardAction,
        isDownloaded: downloaded.includes(item.id),
        isDownloading: downloading.includes(item.id),
      });
    },
    [userId, downloaded, downloading, languages, openActionSheet, onCardAction, share, exclude],
  );
};
