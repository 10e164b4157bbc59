import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { TabBar } from 'App/Components/Bars/TabBar';
import type { ToolbarAction } from 'App/Components/Bars/Toolbar';
import { ToolbarActionType } from 'App/Components/Bars/Toolbar/ToolbarActionType';
import { BottomAction } from 'App/Components/Buttons/BottomAction';
import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { useSteady } from 'App/Components/hooks/useSteady';
import { t } from 'App/I18n/i18n';
import { Disc, DownloadSign, LightGlyph } from 'App/Pages/Layouts/Parallax/signs';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { useFullscreen } from 'App/Players/Video/useFullscreen';
import { LayoutMetrics, Radius, Spacing } from 'App/Theme/Metrics';

import { InlineVideo } from './InlineVideo';
import { type AssetPageProps, useAssetPage } from './useAssetPage';

/** A phone turns for the full screen; a tablet stays as it is held. Another screen on top ends it. */
const useInlineFullscreen = (isFocused: boolean) => {
  const turning = useFullscreen({ isActive: isFocused && !DeviceInfo.isTablet, beginsUpright: true });
  const [isEnlarged, setIsEnlarged] = useState(false);
  if (isEnlarged && !isFocused) setIsEnlarged(false);
  const onFullscreen = useSteady(() => {
    if (DeviceInfo.isTablet || isEnlarged) setIsEnlarged(!isEnlarged);
    else turning.onFullscreen();
  });
  return { fullscreen: isEnlarged || turning.fullscreen, onFullscreen };
};

const VideoBar = ({ actions, onBackPress }: { actions: readonly ToolbarAction[]; onBackPress: () => void }) => {
  const menu = actions.find((action) => action.type === ToolbarActionType.SIMPLE_ACTION);
  return (
    <View style={styles.bar}>
      <RippleTouchable theme="light" accessibilityLabel={t('standard.Back')} onPress={onBackPress} style={styles.round}>
        <Disc id="icon-button-back">
          <LightGlyph name="arrow-left" />
        </Disc>
      </RippleTouchable>
      <View style={styles.barEnd}>
        <DownloadSign actions={actions} />
        {menu && (
          <RippleTouchable
            theme="light"
            accessibilityLabel={t('admin.Options')}
            onPress={menu.onPress}
            style={styles.round}
          >
            <Disc id="navigation_button_more_actions">
              <LightGlyph name="more-vert" />
            </Disc>
          </RippleTouchable>
        )}
      </View>
    </View>
  );
};

/** A video asset: its player stays at the top while the tabs scroll. */
export const VideoPage = (props: AssetPageProps) => {
  const { asset, read } = props;
  const { tabs, activeTab, onChangeTab, actions, writingButtons } = useAssetPage(props, { showsTitle: true });
  const isFocused = useIsFocused();
  const { fullscreen, onFullscreen } = useInlineFullscreen(isFocused);
  return (
    <>
      {!fullscreen && <VideoBar actions={actions} onBackPress={read.leave} />}
      <View style={[styles.video, fullscreen ? styles.fill : styles.inline]}>
        <InlineVideo
          id={asset.id}
          type={asset.type}
          thumbnail={asset.thumbnail}
          localPath={asset.localPath}
          uri={asset.contents[0]?.uri}
          isFocused={isFocused}
          fullscreen={fullscreen}
          onFullscreen={onFullscreen}
          renew={read.reload}
        />
      </View>
      <View style={fullscreen ? styles.hidden : styles.fill}>
        <TabBar tabs={tabs.map(({ title }) => title)} selectedTab={activeTab} onChangeTab={onChangeTab} />
        <ScrollView key={activeTab} testID="asset-scrollview" tabIndex={0} showsVerticalScrollIndicator={false}>
          <View role="tabpanel" style={styles.column}>
            {tabs[activeTab]?.render()}
          </View>
        </ScrollView>
        {writingButtons && <BottomAction.Bar isColumn>{writingButtons}</BottomAction.Bar>}
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: Spacing.xxs,
    start: Spacing.xxs,
    end: Spacing.xxs,
    zIndex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  barEnd: { flexDirection: 'row', gap: Spacing.xxs },
  round: { borderRadius: Radius.radius_pill },
  video: { backgroundColor: '#000' },
  inline: { height: 260, maxHeight: '40%' },
  fill: { flex: 1 },
  hidden: { display: 'none' },
  column: { width: '100%', maxWidth: LayoutMetrics.MAX_FLUID_LAYOUT_WIDTH, alignSelf: 'center' },
});
