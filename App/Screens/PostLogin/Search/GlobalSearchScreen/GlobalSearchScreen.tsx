import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { useSteady } from 'App/Components/hooks/useSteady';
import { useModalDialogContext } from 'App/Components/Overlays/ModalDialog/context';
import { itemCanNotEnterReasonFromSearch } from 'App/Mappers/Course/statuses';
import type { SearchResultItem } from 'App/Mappers/Search/records';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { NavigationHelper } from 'App/Pages/Links/NavigationHelper';
import { useLoad } from 'App/Requests/useLoad';
import type { RequestAction } from 'App/Store/core/action';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import * as Actions from 'App/Store/Search/actions';
import { SearchReducerSelectors } from 'App/Store/Search/selectors';
import { ALL_RESULTS_GROUP } from 'App/Utils/Constants/search';
import { showCourseIsLockedAlert } from 'App/Utils/Overlays/Alerts';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { GlobalSearchView } from './GlobalSearchView';

/** Shorter texts show the recent searches. */
const SHORTEST_FOR_SUGGESTIONS = 3;

/** Finds everything that the platform has for the learner. */
export const GlobalSearchScreen = ({ navigation }: ScreenProps<typeof Screen.GLOBAL_SEARCH>) => {
  const dispatch = useAppDispatch();
  const dialogs = useModalDialogContext();
  const found = useAppSelector(SearchReducerSelectors.getSlice);
  const [queryText, setQueryText] = useState('');
  const [selectedGroup, setSelectedGroup] = useState<number>(ALL_RESULTS_GROUP);
  const [load, status] = useLoad((request: RequestAction) => request);
  const lastRequest = useRef<RequestAction>(undefined);
  const ask = (request: RequestAction) => {
    lastRequest.current = request;
    load(request);
  };
  useEffect(() => () => void dispatch(Actions.resetSearchReducer()), [dispatch]);

  // The header also calls it when it opens.
  const changeQuery = useSteady((text: string) => {
    setQueryText(text);
    ask(text.length < SHORTEST_FOR_SUGGESTIONS ? Actions.getLatestSearchData() : Actions.getSuggestionData(text));
  });
  const search = (text: string) => {
    trackUserActivity('BF_2_1_Global_search');
    setQueryText(text);
    setSelectedGroup(ALL_RESULTS_GROUP);
    ask(Actions.getTab(text));
  };
  const selectGroup = (group: number) => {
    if (group === selectedGroup) return;
    setSelectedGroup(group);
    ask(Actions.getSearchData(queryText, group));
  };
  const { nextIndex } = found;

  const open = (item: SearchResultItem, replace: boolean) => {
    const obstacle = itemCanNotEnterReasonFromSearch(item);
    if (obstacle) return showCourseIsLockedAlert({ ...dialogs, content: obstacle });
    Keyboard.dismiss();
    NavigationHelper.onPressResult({ navigation }, item, replace);
  };

  return (
    <GlobalSearchView
      {...found}
      queryText={queryText}
      loadStatus={status}
      selectedGroup={selectedGroup}
      onChangeQuery={changeQuery}
      onSubmit={search}
      onSelectGroup={selectGroup}
      onLoadMore={() => {
        if (nextIndex !== undefined && status === 'ready')
          ask(Actions.getMoreSearchData(queryText, selectedGroup, nextIndex));
      }}
      onTryAgain={() => lastRequest.current && load(lastRequest.current)}
      onPressResult={useSteady((item: SearchResultItem) => open(item, false))}
      onPressSuggestion={useSteady((item: SearchResultItem) => open(item, true))}
      onBackPress={() => navigation.goBack()}
    />
  );
};
