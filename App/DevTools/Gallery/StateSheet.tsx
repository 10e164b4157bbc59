import { useLayoutEffect } from 'react';
import { ScrollView, View } from 'react-native';

import { themedStyles } from 'App/Components/shared/themedStyles';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius, Spacing } from 'App/Theme/Metrics';

import { silenceAlerts } from './demo/presses';
import { drawWithKnobs, getVariations } from './runtime/knobs';
import { StageArea } from './runtime/stage';
import type { Story } from './runtime/story';
import { StoryBoundary } from './runtime/StoryBoundary';

/** A story in every state that its knobs can give it, one below the other. */
export const StateSheet = ({ story }: { story: Story }) => {
  const styles = getStyles();
  useLayoutEffect(() => {
    silenceAlerts(true);
    return () => silenceAlerts(false);
  }, []);
  return (
    <ScrollView testID="sheet" tabIndex={0} style={styles.sheet} contentContainerStyle={styles.content}>
      {getVariations(drawWithKnobs(story.draw, story.onSheet ?? {}).knobs).map(({ name, values }) => (
        <View key={name} style={styles.state}>
          <TypographyText typography="subtitle" style={styles.name}>
            {name}
          </TypographyText>
          <StageArea isOnSheet>
            <StoryBoundary>{drawWithKnobs(story.draw, { ...story.onSheet, ...values }).view}</StoryBoundary>
          </StageArea>
        </View>
      ))}
    </ScrollView>
  );
};

const getStyles = themedStyles(() => ({
  sheet: { flex: 1, backgroundColor: ColorsHelper.get('color_layout_background') },
  content: { paddingVertical: Spacing.md, gap: Spacing.lg },
  state: { gap: Spacing.xs },
  name: {
    paddingHorizontal: Spacing.md,
    borderRadius: Radius.radius_default,
    color: ColorsHelper.get('color_typography_secondary'),
  },
}));
