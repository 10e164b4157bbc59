import { useState } from 'react';
import { View, useWindowDimensions } from 'react-native';

import { DefaultToolbar } from 'App/Components/Bars/Toolbar';
import { ToolbarActionType } from 'App/Components/Bars/Toolbar/ToolbarActionType';
import { SafeArea } from 'App/Components/Frames/SafeArea';
import { useActionSheetContext } from 'App/Components/Overlays/ActionSheet/context';
import { useBackKey } from 'App/Components/Overlays/Overlay/useBackKey';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { ScreenMetrics } from 'App/Theme/Metrics';
import { sampleBrands } from 'App/Theme/sampleBrands';
import type { SampleBrand } from 'App/Theme/sampleBrands';
import { getKeys } from 'App/Utils/Basics/records';
import { ActionType } from 'App/Utils/Overlays/ActionType';

import { getStoryId } from './runtime/story';
import type { ChosenStory } from './runtime/story';
import { StoryList } from './StoryList';
import { StoryScreen } from './StoryScreen';

const LIST_WIDTH = 320;

/** Every control of the client with made-up content, in place of the client itself. */
export const GalleryRoot = () => {
  const styles = getStyles();
  const [chosen, setChosen] = useState<ChosenStory>();
  /** Stays when another story is chosen. */
  const [tab, setTab] = useState(0);
  const [brand, setBrand] = useState<SampleBrand>('Built-in');
  const { openActionSheet } = useActionSheetContext();
  const isWide = useWindowDimensions().width >= ScreenMetrics.TABLET_LAYOUT_WIDTH;
  const isCovered = !!chosen && !isWide;
  const goBack = () => setChosen(undefined);
  useBackKey(isCovered, goBack);

  const choose = (next: SampleBrand) => {
    ColorsHelper.build(sampleBrands[next]);
    setBrand(next);
  };
  const chooseBrand = () =>
    openActionSheet(
      getKeys(sampleBrands).map((name) => ({
        id: name,
        type: ActionType.FULL_ACTION,
        title: name,
        selected: name === brand,
        onPress: () => choose(name),
      })),
    );

  return (
    <SafeArea key={brand}>
      <View testID="gallery-bar" style={styles.bar}>
        <DefaultToolbar
          title={chosen ? chosen.story.name : 'Gallery'}
          subTitle={chosen?.group}
          homeIcon={isCovered ? 'arrow-left' : undefined}
          onHomePress={goBack}
          actions={[{ type: ToolbarActionType.SIMPLE_ACTION, label: 'Brand', onPress: chooseBrand }]}
        />
      </View>
      <View style={styles.content}>
        {!isCovered && (
          <View style={isWide ? styles.side : styles.all}>
            <StoryList chosen={chosen} onChoose={setChosen} />
          </View>
        )}
        {chosen && (
          <View style={styles.all}>
            <StoryScreen key={getStoryId(chosen)} story={chosen.story} tab={tab} onChangeTab={setTab} />
          </View>
        )}
      </View>
    </SafeArea>
  );
};

const getStyles = themedStyles(() => ({
  bar: { zIndex: 1 },
  content: { flex: 1, flexDirection: 'row' },
  all: { flex: 1 },
  side: { width: LIST_WIDTH, borderEndWidth: 1, borderColor: ColorsHelper.get('color_border_neutral') },
}));
