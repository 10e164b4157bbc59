import { Fragment, type ReactNode, useEffect, useRef } from 'react';
import { Animated, Dimensions, type FlatList, Platform, useWindowDimensions, View } from 'react-native';

import { TabBar, TABBAR_HEIGHT } from 'App/Components/Bars/TabBar';
import type { ToolbarAction } from 'App/Components/Bars/Toolbar';
import { useNavbarHeight } from 'App/Components/hooks/useNavbarHeight';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { LayoutMetrics } from 'App/Theme/Metrics';

import { HeaderBar } from './HeaderBar';
import { HeaderPicture, type HeaderPictureProps } from './HeaderPicture';
import { TabBarPlace } from './TabBarPlace';
import { useCollapse } from './useCollapse';

export interface ParallaxTab {
  /** Empty until it is known which tabs there are: their bar keeps its place. */
  title: string;
  /** Called while the layout is drawn, so it holds no hooks. A long list in it is a `FlowList` or a `RowList`. */
  render: () => ReactNode;
  hidden?: boolean | undefined;
}

export interface ParallaxLayoutProps extends Omit<HeaderPictureProps, 'height' | 'collapse'> {
  onBackPress: () => void;
  actions?: readonly ToolbarAction[] | undefined;
  tabs: readonly ParallaxTab[];
  /** Counts the tabs that are not hidden. */
  activeTab: number;
  onChangeTab: (index: number) => void;
  testID?: string;
}

/** What the keyboard reaches in a browser is scrolled clear of the bars. */
const clearOfBars = (barHeight: number): object | undefined =>
  Platform.select({ web: { scrollPaddingTop: barHeight + TABBAR_HEIGHT } });

const ONE_ROW = ['content'];
const getKey = (row: string) => row;

const usePictureHeight = () => {
  const window = useWindowDimensions();
  // A phone's window may shrink for the keyboard; a browser's screen is the whole monitor.
  const height = Platform.OS === 'web' ? window.height : Dimensions.get('screen').height;
  const isWide = window.width > LayoutMetrics.MAX_FLUID_LAYOUT_WIDTH;
  return Math.round(isWide ? Math.min(height * 0.4, LayoutMetrics.MAX_FLUID_LAYOUT_WIDTH / 2) : height / 3);
};

/**
 * The page of a course, a plan, an asset or a playlist: a picture with the title, tabs, and what the chosen tab shows.
 * As the picture scrolls away, a bar takes over its title and the tabs stay below it. It reaches under the status bar.
 */
export const ParallaxLayout = ({
  onBackPress,
  actions,
  tabs,
  activeTab,
  onChangeTab,
  testID,
  ...picture
}: ParallaxLayoutProps) => {
  const styles = getStyles();
  const pictureHeight = usePictureHeight();
  const barHeight = useNavbarHeight();
  const collapse = useCollapse(pictureHeight - barHeight);

  const scroll = useRef<FlatList<string>>(null);
  const scrolledFor = useRef(activeTab);
  useEffect(() => {
    if (scrolledFor.current !== activeTab) scroll.current?.scrollToOffset({ offset: 0 });
    scrolledFor.current = activeTab;
  }, [activeTab]);

  const visibleTabs = tabs.filter(({ hidden }) => !hidden);
  const shownTab = visibleTabs[activeTab];
  const tabBar = { tabs: visibleTabs.map(({ title }) => title).filter(Boolean), selectedTab: activeTab };
  const changePinnedTab = (index: number) => {
    // Only the last stretch to the top is animated: the way there may lead through hundreds of rows.
    if (index !== activeTab) scroll.current?.scrollToOffset({ offset: collapse.start, animated: false });
    onChangeTab(index);
  };
  const renderContent = () => (
    <>
      <HeaderPicture {...picture} height={pictureHeight} collapse={collapse} />
      <TabBarPlace collapse={collapse}>
        <TabBar {...tabBar} onChangeTab={onChangeTab} />
      </TabBarPlace>
      <View role="tabpanel" style={styles.body}>
        <Fragment key={shownTab?.title}>{shownTab?.render()}</Fragment>
      </View>
    </>
  );

  return (
    <View style={styles.layout}>
      <HeaderBar
        title={picture.title}
        actions={actions}
        height={barHeight}
        opacity={collapse.opacity}
        onBackPress={onBackPress}
      />
      <TabBarPlace collapse={collapse} pinnedAt={barHeight}>
        <TabBar {...tabBar} onChangeTab={changePinnedTab} />
      </TabBarPlace>
      {/* A list of one row rather than a scroll view: the lists inside the tabs join it, and learn where they stand. */}
      <Animated.FlatList
        ref={scroll}
        testID={testID}
        data={ONE_ROW}
        keyExtractor={getKey}
        renderItem={renderContent}
        onScroll={collapse.onScroll}
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={clearOfBars(barHeight)}
      />
    </View>
  );
};

const getStyles = themedStyles(() => ({
  layout: { flex: 1, backgroundColor: ColorsHelper.get('color_layout_surface') },
  body: { width: '100%', maxWidth: LayoutMetrics.MAX_FLUID_LAYOUT_WIDTH, alignSelf: 'center' },
}));
