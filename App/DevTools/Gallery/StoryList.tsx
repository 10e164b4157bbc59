import { ScrollView, View } from 'react-native';

import { ListSimpleItem } from 'App/Components/Lists/ListSimpleItem';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius, Spacing } from 'App/Theme/Metrics';

import { storyGroups } from './GalleryStories';
import { getStoryId } from './runtime/story';
import type { ChosenStory } from './runtime/story';

interface StoryListProps {
  chosen?: ChosenStory;
  onChoose: (chosen: ChosenStory) => void;
}

export const StoryList = ({ chosen, onChoose }: StoryListProps) => {
  const styles = getStyles();
  const chosenId = chosen && getStoryId(chosen);
  return (
    <ScrollView style={styles.list} contentContainerStyle={styles.groups}>
      {storyGroups.map(({ name: group, stories }) => (
        <View key={group}>
          <TypographyText typography="title_05" role="heading" style={styles.group}>
            {group}
          </TypographyText>
          <View style={styles.stories}>
            {stories.map((story) => {
              const id = getStoryId({ group, story });
              return (
                <View key={story.name} style={id === chosenId && styles.chosen}>
                  <ListSimpleItem
                    type="custom"
                    title={story.name}
                    testID={`story ${id}`}
                    onPress={() => onChoose({ group, story })}
                  />
                </View>
              );
            })}
          </View>
        </View>
      ))}
    </ScrollView>
  );
};

const getStyles = themedStyles(() => ({
  list: { flex: 1, backgroundColor: ColorsHelper.get('color_layout_background') },
  groups: { padding: Spacing.md, paddingBottom: Spacing.xl, gap: Spacing.lg },
  group: {
    paddingHorizontal: Spacing.xxs,
    paddingBottom: Spacing.xs,
    color: ColorsHelper.get('color_typography_secondary'),
  },
  stories: {
    overflow: 'hidden',
    borderRadius: Radius.radius_large,
    backgroundColor: ColorsHelper.get('color_dialog_background_light'),
  },
  chosen: { backgroundColor: ColorsHelper.get('color_accent_soft') },
}));
