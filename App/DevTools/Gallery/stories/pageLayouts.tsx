import { useEffect, useMemo, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import type { ToolbarAction } from 'App/Components/Bars/Toolbar';
import { ToolbarActionType } from 'App/Components/Bars/Toolbar/ToolbarActionType';
import { FlowList } from 'App/Components/Lists/FlowList';
import { ListAvatarItem } from 'App/Components/Lists/ListAvatarItem';
import { ListLoader } from 'App/Components/Lists/ListLoader';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { ParallaxLayout, type ParallaxLayoutProps } from 'App/Pages/Layouts/Parallax';
import { Spacing } from 'App/Theme/Metrics';

import { getLandscape } from '../demo/pictures';
import { onPressClick } from '../demo/presses';
import { PLACEHOLDER_PARAGRAPH, placeholderText } from '../demo/texts';
import { ScreenBox } from '../demo/views';
import type { StoryGroup } from '../runtime/story';

const LOADING_TIME = 300;

const renderLesson = (number: number) => (
  <ListAvatarItem
    type="action"
    title={`Lesson ${number}: ${placeholderText(1 + ((number * 7) % 13), number)}`}
    description={placeholderText((number * 5) % 14, number + 1)}
    testID={`lesson-${number}`}
    avatarIcon="e-learning"
    onPressMain={onPressClick}
  />
);

const Lessons = ({ total, pageSize = total }: { total: number; pageSize?: number }) => {
  const [count, setCount] = useState(pageSize);
  const [isLoading, setIsLoading] = useState(false);
  useEffect(() => {
    if (!isLoading) return undefined;
    const timer = setTimeout(() => {
      setCount((loaded) => loaded + pageSize);
      setIsLoading(false);
    }, LOADING_TIME);
    return () => clearTimeout(timer);
  }, [isLoading, pageSize]);
  const numbers = useMemo(
    () => Array.from({ length: Math.min(count, total) }, (_, index) => index + 1),
    [count, total],
  );
  return (
    <FlowList
      data={numbers}
      keyExtractor={String}
      renderItem={renderLesson}
      estimatedRowHeight={80}
      footer={count < total ? <ListLoader rows={1} rowHeight={72} /> : undefined}
      onEndReached={() => setIsLoading(count < total)}
    />
  );
};

const Paragraph = () => <TypographyText style={styles.paragraph}>{PLACEHOLDER_PARAGRAPH}</TypographyText>;

type CourseProps = Omit<ParallaxLayoutProps, 'tabs' | 'activeTab' | 'onChangeTab' | 'onBackPress'>;

const Course = ({ lessons, hasSessions, ...header }: CourseProps & { lessons: number; hasSessions: boolean }) => {
  const [activeTab, setActiveTab] = useState(0);
  const tabs = [
    { title: 'Overview', render: () => <Paragraph /> },
    { title: 'Sessions', render: () => <Lessons total={3} />, hidden: !hasSessions },
    { title: 'Content', render: () => <Lessons total={lessons} /> },
  ];
  return (
    <ParallaxLayout
      {...header}
      tabs={tabs}
      activeTab={activeTab}
      onChangeTab={setActiveTab}
      onBackPress={onPressClick}
      testID="course-scrollview"
    />
  );
};

const more: ToolbarAction = { type: ToolbarActionType.SIMPLE_ACTION, icon: 'more-vert', onPress: onPressClick };
const actionSets = {
  more: [more],
  downloading: [{ type: ToolbarActionType.DOWNLOAD_ACTION, progress: 0.4, onPress: onPressClick }, more],
  downloaded: [{ type: ToolbarActionType.DOWNLOADED_ACTION, icon: 'phone' }, more],
  none: [],
} satisfies Record<string, ToolbarAction[]>;

export const pageLayouts: StoryGroup = {
  name: 'Page layouts',
  stories: [
    {
      name: 'Parallax',
      draw: ({ text, boolean, number, select, revision }) => {
        const type = select('Kind', ['elearning', 'classroom', 'learning_plan', 'default'], 'elearning');
        return (
          <ScreenBox key={revision}>
            <Course
              title={text('Title', 'Leading hybrid teams')}
              type={type}
              typeLabel={type}
              imageUrl={boolean('Picture', true) ? getLandscape(1) : undefined}
              additionalBadges={[{ label: 'In progress', theme: 'alert' }]}
              actions={actionSets[select('Actions', ['more', 'downloading', 'downloaded', 'none'], 'more')]}
              hasSessions={type === 'classroom'}
              lessons={number('Lessons', 500)}
            />
          </ScreenBox>
        );
      },
    },
    {
      name: 'Unequal rows',
      draw: ({ number, revision }) => {
        const lessons = <Lessons total={number('Rows', 900)} pageSize={number('Rows in a page', 300)} />;
        return (
          <ScreenBox key={revision}>
            <FlatList testID="page" data={[<Paragraph key="above" />, lessons]} renderItem={({ item }) => item} />
          </ScreenBox>
        );
      },
    },
  ],
};

const styles = StyleSheet.create({ paragraph: { padding: Spacing.md } });
