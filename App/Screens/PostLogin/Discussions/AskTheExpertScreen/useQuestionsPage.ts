import { CommonActions, useNavigation } from '@react-navigation/native';

import { t } from 'App/I18n/i18n';
import { builtInProps } from 'App/Navigation/BuiltInPages';
import { composePage } from 'App/Navigation/ContentRoutes';
import { QUESTIONS_AND_ANSWERS_ROUTE_IDENTIFIER } from 'App/Navigation/MenuHelper';
import type { ScreenNavigation } from 'App/Navigation/RouteInputs';
import { BuiltInPageId, Screen } from 'App/Navigation/Screens';
import { setRootScreen } from 'App/Store/AppConfig/actions';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { WidgetType } from 'App/Utils/Constants/pages';

/** Leaves the screens of asking for the page of all questions. One that is not in the menu keeps a way back. */
export const useQuestionsPage = () => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<ScreenNavigation>();
  const menu = useAppSelector(SessionReducerSelectors.menuItemsMobile);
  return () => {
    if (menu.some(({ route }) => route === QUESTIONS_AND_ANSWERS_ROUTE_IDENTIFIER)) {
      const pageId = BuiltInPageId.QUESTIONS_AND_ANSWERS_PAGEID;
      dispatch(setRootScreen(Screen.PAGE_SCREEN, pageId));
      navigation.dispatch(
        CommonActions.reset({ index: 0, routes: [{ name: Screen.PAGE_SCREEN, params: builtInProps(pageId) }] }),
      );
      return;
    }
    const below = navigation
      .getState()
      .routes.slice(0, 1)
      .map(({ name, params }) => ({ name, params }));
    const { name, params } = composePage(t('standard.Questions & Answers'), {
      type: WidgetType.QUESTIONS_AND_ANSWERS_WIDGET_IDENTIFIER,
      props: {},
    });
    const page = { name, params: { ...params, enableAskTheExpert: true } };
    navigation.dispatch(CommonActions.reset({ index: 1, routes: [...below, page] }));
  };
};
