import { useRef, useState } from 'react';

import { Coverable } from 'App/Components/Accessibility/Coverable';
import type { HomeIcon, ToolbarAction } from 'App/Components/Bars/Toolbar';
import { ToolbarActionType } from 'App/Components/Bars/Toolbar/ToolbarActionType';
import { useDrawerContext } from 'App/Components/Overlays/DrawerContext';
import { getBuiltInPageTitle } from 'App/Navigation/BuiltInPages';
import {
  type CustomHeaderAction,
  eventBus,
  type EventBusPayload,
  type EventBusSubscription,
} from 'App/Navigation/EventBus';
import { PageComposerHeaderType, PageType } from 'App/Navigation/PageComposer';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { useSentProgress } from 'App/Requests/useSentProgress';
import { PostLoginDialogs } from 'App/Skeleton/PostLoginDialogs';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { PageBody } from './PageBody';
import { PageButtons } from './PageButtons';
import { usePageContent } from './usePageContent';
import { usePageRequests } from './usePageRequests';
import { useReturnToApp } from './useReturnToApp';

const homeIcons: Record<PageType, HomeIcon> = { root: 'menu', push: 'arrow-left', modal: 'close' };

const toToolbarAction = (
  { id, label = '', ...action }: CustomHeaderAction,
  onPress: (id: string) => void,
): ToolbarAction => ({
  ...action,
  type: ToolbarActionType.CUSTOM_ACTION,
  actionId: id,
  label,
  onPress,
});

/** A page and its widgets, which talk to each other on the page's own channel of the event bus. */
export const Page = ({ navigation, route }: ScreenProps<typeof Screen.PAGE_SCREEN>) => {
  const page = route.params;
  const { UUID: uidPage, header, pageType, builtInPage } = page;
  const isRoot = pageType === PageType.ROOT;
  const { toggleDrawer } = useDrawerContext();
  const isOfflineMode = useAppSelector(AppConfigReducerSelectors.isOfflineMode);

  const { content, problem, isLoadingPage, load } = usePageContent(page);
  const requests = usePageRequests(uidPage, content.widgets.length);
  const [hasIndicator, setHasIndicator] = useState(false);
  const [areButtonsOpen, setAreButtonsOpen] = useState(false);
  const [actions, setActions] = useState(header.actions ?? []);
  const [ownTitle, setOwnTitle] = useState<string>();

  const menuItems = useAppSelector(SessionReducerSelectors.menuItemsMobile);
  const menuTitle = isRoot && builtInPage ? getBuiltInPageTitle(builtInPage, menuItems) : undefined;
  const title = ownTitle || content.title || menuTitle || header.title || ' ';

  const listener = useRef<EventBusSubscription>(undefined);
  const onWidgetEvent = (event: EventBusPayload) => {
    if (event.action === 'SET_PAGE_TITLE') setOwnTitle(event.newTitle);
    if (event.action === 'UPDATE_CUSTOM_HEADER_ACTIONS' && header.type === PageComposerHeaderType.CUSTOM_HEADER) {
      setActions(event.newCustomHeaderActions);
    }
  };
  const onWillFocus = () => {
    listener.current ??= eventBus.addListener(uidPage, onWidgetEvent);
  };
  const onWillBlur = () => {
    eventBus.emit(uidPage, { action: 'WIDGET_BLUR' });
    listener.current?.remove();
    listener.current = undefined;
  };

  const refresh = (withIndicator: boolean) => {
    if (requests.isLoading || isLoadingPage) return;
    setHasIndicator(withIndicator);
    if (page.pageId === undefined) eventBus.emit(uidPage, { action: 'REFRESH_WIDGETS' });
    else load();
  };
  useSentProgress(() => {
    if (navigation.isFocused()) eventBus.emit(uidPage, { action: 'WIDGET_FOCUS' });
  });
  useReturnToApp((isLate) => {
    if (!isLate) eventBus.emit(uidPage, { action: 'WIDGET_FOCUS' });
    else if (!content.isFullScreenWebView) refresh(false);
  });

  const onHomePress = () => {
    if (!isRoot) {
      navigation.goBack();
      return;
    }
    trackUserActivity('BF_2_0_Sidebar_and_navigation');
    toggleDrawer();
  };
  const search: ToolbarAction = {
    type: ToolbarActionType.SIMPLE_ACTION,
    icon: 'search',
    onPress: () => navigation.navigate(Screen.GLOBAL_SEARCH),
  };
  const onActionPress = (customHeaderActionId: string) =>
    eventBus.emit(uidPage, { action: 'CUSTOM_HEADER_ACTION', customHeaderActionId });

  // The open buttons dim the header too.
  return (
    <PostLoginDialogs>
      <Coverable isCovered={areButtonsOpen && problem === undefined}>
        <Skeleton
          type={header.type === PageComposerHeaderType.HIDDEN_HEADER ? 'Hidden' : 'Navigation'}
          title={title}
          titleIcon={header.titleIcon}
          homeIcon={homeIcons[pageType]}
          onHomePress={onHomePress}
          actions={[
            ...(isRoot && !isOfflineMode ? [search] : []),
            ...actions.map((action) => toToolbarAction(action, onActionPress)),
          ]}
          enableShadow
          onLoading={requests.isLoading}
          offlineBannerType="Interactable"
          disableAndroidBackAction={isRoot}
          onWillFocus={onWillFocus}
          onDidFocus={() => eventBus.emit(uidPage, { action: 'WIDGET_FOCUS' })}
          onWillBlur={onWillBlur}
        >
          <PageBody
            navigation={navigation}
            route={route}
            widgets={content.widgets}
            isFullScreenWebView={content.isFullScreenWebView}
            problem={problem}
            isLoadingPage={isLoadingPage}
            isRefreshing={hasIndicator && (requests.isRefreshing || isLoadingPage)}
            onRefresh={page.disableRefresh ? undefined : () => refresh(true)}
            onTryAgain={load}
          />
        </Skeleton>
      </Coverable>
      {problem === undefined && (
        <PageButtons
          navigation={navigation}
          isOpen={areButtonsOpen}
          setIsOpen={setAreButtonsOpen}
          canContribute={content.enableContribute}
          canAskTheExpert={content.enableAskTheExpert}
          isFullScreenWebView={content.isFullScreenWebView}
        />
      )}
    </PostLoginDialogs>
  );
};
