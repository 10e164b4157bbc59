import { type ReactElement, useCallback } from 'react';
import { FlatList, type ListRenderItem, Platform, StyleSheet, useWindowDimensions, View } from 'react-native';

import { PullToRefresh } from 'App/Components/Lists/PullToRefresh';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { getPanelEdge } from 'App/Pages/Layouts/panelEdge';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { LayoutMetrics, Radius, Spacing } from 'App/Theme/Metrics';
import { WidgetType } from 'App/Utils/Constants/pages';

import { PageLoader } from './PageLoader';
import { PageProblem } from './PageProblem';
import { PageWidget, type PlacedWidget } from './PageWidget';
import { useDrawnWidgets } from './useDrawnWidgets';
import type { Problem } from './usePageContent';

interface PageBodyProps extends ScreenProps<typeof Screen.PAGE_SCREEN> {
  widgets: readonly PlacedWidget[];
  isFullScreenWebView: boolean;
  problem: Problem | undefined;
  isLoadingPage: boolean;
  isRefreshing: boolean;
  onRefresh: (() => void) | undefined;
  onTryAgain: () => void;
}

/** The others use the width of the window when they are alone on their page. */
const short = new Set<WidgetType>([WidgetType.PROFILE_WIDGET_IDENTIFIER, WidgetType.TASK_LIST_WIDGET_IDENTIFIER]);

/**
 * The widgets below one another. The page scrolls as one list: the lists inside its widgets join in, and draw only
 * what is near the screen. A widget itself stays for as long as its page.
 */
export const PageBody = ({
  navigation,
  route,
  widgets,
  isFullScreenWebView,
  problem,
  isLoadingPage,
  isRefreshing,
  onRefresh,
  onTryAgain,
}: PageBodyProps) => {
  const hasSides = useWindowDimensions().width > LayoutMetrics.MAX_FLUID_LAYOUT_WIDTH;
  const uidPage = route.params.UUID;
  const [firstWidget] = widgets;
  const { drawnWidgets, onContentSizeChange } = useDrawnWidgets(widgets);

  const placeOnPanel = useCallback(
    (widget: ReactElement) => (
      <View
        style={[
          styles.panel,
          hasSides ? styles.card : getPanelEdge().edge,
          { backgroundColor: ColorsHelper.get('color_layout_surface') },
        ]}
      >
        {widget}
      </View>
    ),
    [hasSides],
  );
  const renderWidget: ListRenderItem<PlacedWidget> = useCallback(
    ({ item }) => {
      const widget = <PageWidget navigation={navigation} route={route} uidPage={uidPage} widget={item} />;
      return item.canShowLoadMore || short.has(item.descriptor.type) ? placeOnPanel(widget) : widget;
    },
    [navigation, route, uidPage, placeOnPanel],
  );

  if (problem) return <PageProblem problem={problem} onTryAgain={onTryAgain} />;
  if (isFullScreenWebView && firstWidget) {
    return <PageWidget navigation={navigation} route={route} uidPage={uidPage} widget={firstWidget} />;
  }
  return (
    <FlatList
      testID="Page Vertical Scrollview"
      data={drawnWidgets}
      renderItem={renderWidget}
      keyExtractor={getKey}
      initialNumToRender={widgets.length}
      onContentSizeChange={onContentSizeChange}
      ListEmptyComponent={isLoadingPage ? placeOnPanel(<PageLoader />) : null}
      style={styles.list}
      contentContainerStyle={[styles.content, hasSides && styles.roomy]}
      keyboardShouldPersistTaps="handled"
      refreshControl={onRefresh && <PullToRefresh refreshing={isRefreshing} onRefresh={onRefresh} />}
    />
  );
};

const getKey = ({ uidWidget }: PlacedWidget) => uidWidget;

const FLOATING_BUTTONS_ROOM = Spacing.xxl + Spacing.lg;

// What the keyboard reaches in a browser is scrolled clear of the floating buttons.
const clearOfButtons: object = Platform.select({ web: { scrollPaddingBottom: FLOATING_BUTTONS_ROOM }, default: {} });

const styles = StyleSheet.create({
  list: clearOfButtons,
  content: { gap: Spacing.xs, paddingTop: Spacing.xs, paddingBottom: FLOATING_BUTTONS_ROOM },
  roomy: { gap: Spacing.md, paddingTop: Spacing.md },
  panel: { width: '100%', maxWidth: LayoutMetrics.BOX_LAYOUT_WIDTH, alignSelf: 'center' },
  card: { borderRadius: Radius.radius_large, overflow: 'hidden' },
});
