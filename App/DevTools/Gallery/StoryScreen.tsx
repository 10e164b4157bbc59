import { useState } from 'react';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { TabBar } from 'App/Components/Bars/TabBar';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

import { KnobPanel } from './GalleryAddons';
import { drawWithKnobs } from './runtime/knobs';
import type { KnobValues } from './runtime/knobs';
import { StageArea } from './runtime/stage';
import type { Story } from './runtime/story';
import { StoryBoundary } from './runtime/StoryBoundary';
import { StateSheet } from './StateSheet';

const tabs = ['Story', 'Addons', 'States'] as const;

interface KnobState {
  values: KnobValues;
  revision: number;
}

/** Draws inside the boundary, so that a story which breaks while it is drawn is caught too. */
const Drawing = ({ draw }: { draw: () => ReactNode }) => draw();

interface StoryScreenProps {
  story: Story;
  tab: number;
  onChangeTab: (tab: number) => void;
}

/** One story, its knobs, and all its states. */
export const StoryScreen = ({ story, tab, onChangeTab }: StoryScreenProps) => {
  const [{ values, revision }, setKnobs] = useState<KnobState>({ values: {}, revision: 0 });
  const change = (label: string, value: KnobValues[string]) =>
    setKnobs({ values: { ...values, [label]: value }, revision: revision + 1 });
  return (
    <View style={styles.fill}>
      <TabBar tabs={tabs} selectedTab={tab} onChangeTab={onChangeTab} />
      {tabs[tab] === 'States' ? (
        <StateSheet story={story} />
      ) : (
        <>
          <ScrollView
            testID="stage"
            style={[styles.fill, { backgroundColor: ColorsHelper.get('color_layout_background') }]}
            contentContainerStyle={styles.stage}
            keyboardShouldPersistTaps="handled"
          >
            <StageArea>
              <StoryBoundary>
                <Drawing draw={() => drawWithKnobs(story.draw, values, revision).view} />
              </StoryBoundary>
            </StageArea>
          </ScrollView>
          {tabs[tab] === 'Addons' && <KnobPanel knobs={drawWithKnobs(story.draw, values).knobs} onChange={change} />}
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 }, stage: { flexGrow: 1 } });
