import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { NothingHere } from 'App/Components/Feedback/LoadState';
import { useSteady } from 'App/Components/hooks/useSteady';
import { useActionSheetContext } from 'App/Components/Overlays/ActionSheet/context';
import { useConfirm } from 'App/Components/Overlays/ModalDialog/useConfirm';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { t } from 'App/I18n/i18n';
import type { DownloadedAsset, DownloadedCourse } from 'App/Mappers/Download/records';
import { generateCardDataByDownload } from 'App/Pages/Cards/CardDataGenerators';
import type { CardItem } from 'App/Pages/Cards/CardItem.types';
import { toRemoveDownloadQuestion } from 'App/Pages/Curation/removeDownloadQuestion';
import { useFilterHeader } from 'App/Pages/SideSheet/useFilterHeader';
import { useLoad } from 'App/Requests/useLoad';
import { setOnlineMode } from 'App/Store/AppConfig/actions';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import type { AnyRequest } from 'App/Store/core/action';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import type { RootState } from 'App/Store/rootReducer';
import { Spacing } from 'App/Theme/Metrics';
import { DISPLAY_MODE } from 'App/Utils/Constants/pages';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';
import type { OptionalFilter } from 'App/Utils/Filters/Filters.types';
import { ActionType } from 'App/Utils/Overlays/ActionType';

import { useWidgetEvents } from '../shared/useWidgetEvents';
import { WidgetCards } from '../shared/WidgetCards';
import { arrange, type Choices, NEWEST_FIRST, type Facts, mapSortingLabels } from './arrange';

type Download = DownloadedCourse | DownloadedAsset;

/** All in which the list of courses and that of assets differ. */
export interface DownloadKind<Item extends Download> {
  read: () => AnyRequest;
  selectItems: (state: RootState) => readonly Item[];
  selectKey: (state: RootState) => string;
  /** Changes when something for the list arrives. */
  countArrived: (state: RootState) => number;
  getFacts: (item: Item) => Facts;
  getFilter: () => OptionalFilter;
  remove: (facts: Facts, callbacks: ActionCallbacks<{ message?: string }>) => AnyRequest;
}

interface DownloadGridProps<Item extends Download> {
  kind: DownloadKind<Item>;
  uidPage: string;
  onPressCard: (item: CardItem) => void;
}

/** Opens a card's menu. A removal runs to its end, also when the learner leaves the page. */
const useRemoval = <Item extends Download>(kind: DownloadKind<Item>, reload: () => void) => {
  const dispatch = useAppDispatch();
  const confirm = useConfirm();
  const { openActionSheet } = useActionSheetContext();
  const { showGenericErrorSnackbar } = useSnackbarContext();
  const tell = useTell();

  const remove = (facts: Facts) => {
    const request = kind.remove(facts, {
      onSuccess: ({ message }) => message && tell(message),
      onError: showGenericErrorSnackbar,
    });
    dispatch({ ...request, onEnd: reload });
  };
  const ask = (facts: Facts) => confirm(toRemoveDownloadQuestion(facts.name, () => remove(facts)));
  return useSteady((item: Item) =>
    openActionSheet([
      {
        id: 'action::remove',
        type: ActionType.SIMPLE_ACTION,
        icon: 'delete',
        title: t('mobile.Remove from offline content'),
        onPress: () => ask(kind.getFacts(item)),
      },
    ]),
  );
};

/** The menu leads back too, but nobody should have to look for it. */
const NothingOnDevice = () => {
  const dispatch = useAppDispatch();
  return (
    <View style={styles.empty}>
      <NothingHere />
      <Button.Raised
        label={t('mobile.Switch Online')}
        textStyle="uppercase"
        onPress={() => dispatch(setOnlineMode())}
      />
    </View>
  );
};

/** What the learner has on the device. Filter and order are the device's work; nothing here asks the platform. */
export const DownloadGrid = <Item extends Download>({ kind, uidPage, onPressCard }: DownloadGridProps<Item>) => {
  const items = useAppSelector(kind.selectItems);
  const dataKey = useAppSelector(kind.selectKey);
  const isOfflineMode = useAppSelector(AppConfigReducerSelectors.isOfflineMode);
  const languages = useAppSelector(AppConfigReducerSelectors.getActiveLanguages);
  const [load, status] = useLoad(kind.read);
  const reload = useSteady(() => load());
  useWidgetEvents(uidPage, { onFocus: reload });
  // A download that still runs in offline mode ends below the learner's eyes.
  const arrived = useAppSelector(kind.countArrived);
  useEffect(reload, [reload, arrived]);

  const [choices, setChoices] = useState<Choices>(() => ({
    filter: { optional: [kind.getFilter()] },
    sort: NEWEST_FIRST,
  }));
  const { filterHeader } = useFilterHeader(
    { showSearch: false, showSortBy: true, showFilters: true },
    { ...choices, getSortingOptions: mapSortingLabels, onChange: setChoices },
  );
  const onCardAction = useRemoval(kind, reload);
  const cards = useMemo(
    () =>
      arrange(items, kind.getFacts, choices).map((item) =>
        generateCardDataByDownload({ item, languages, onCardAction }),
      ),
    [items, kind, choices, languages, onCardAction],
  );

  return (
    <WidgetCards
      source={{ status, dataKey, tryAgain: reload }}
      empty={isOfflineMode && !items.length ? <NothingOnDevice /> : undefined}
      displayMode={DISPLAY_MODE.GRID}
      filterHeaderProps={{ items: cards.length, filterHeader }}
      cards={cards}
      onPressCard={onPressCard}
    />
  );
};

const styles = StyleSheet.create({ empty: { alignItems: 'center', gap: Spacing.lg } });
