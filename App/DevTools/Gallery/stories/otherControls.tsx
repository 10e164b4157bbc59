import { useState } from 'react';
import { View } from 'react-native';

import { TabBar } from 'App/Components/Bars/TabBar';
import { ChipList } from 'App/Components/Buttons/Chip';
import { DownloadActionButton } from 'App/Components/Buttons/DownloadActionButton';
import { ProgressBar } from 'App/Components/Feedback/ProgressBar';
import { Spinner } from 'App/Components/Feedback/Spinner';
import { CheckboxGroup } from 'App/Components/Inputs/CheckboxGroup';
import { SimpleRadioButton } from 'App/Components/Inputs/SimpleRadioButton';
import { ListLoader } from 'App/Components/Lists/ListLoader';
import { ListNumericItem } from 'App/Components/Lists/ListNumericItem';
import { useActionSheetContext } from 'App/Components/Overlays/ActionSheet/context';
import { HtmlView } from 'App/Components/Text/HtmlView';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { ActionType } from 'App/Utils/Overlays/ActionType';

import { EDITOR_PAGE } from '../demo/editorTexts';
import { OpenButton } from '../demo/OpenButton';
import { getLandscape } from '../demo/pictures';
import { doNothing, onPressClick } from '../demo/presses';
import { CenteredView, EdgeToEdge, StretchedView } from '../demo/views';
import { GalleryStyles } from '../GalleryStyles';
import type { StoryGroup } from '../runtime/story';
import { LongList, rowKinds } from './LongList';

const Tabs = () => {
  const [selectedTab, setSelectedTab] = useState(0);
  return <TabBar tabs={['Comments', 'Questions', 'Related']} selectedTab={selectedTab} onChangeTab={setSelectedTab} />;
};

const SheetComponent = () => {
  const { openActionSheet } = useActionSheetContext();
  const open = () =>
    openActionSheet([
      { id: 'share', type: ActionType.SIMPLE_ACTION, icon: 'share', title: 'Share' },
      {
        id: 'playlist',
        type: ActionType.SIMPLE_ACTION,
        icon: 'add-playlist',
        title: 'Add to playlist',
      },
      { id: 'delete', type: ActionType.SIMPLE_ACTION, icon: 'delete', title: 'Delete', disabled: true },
      { id: 'line', type: ActionType.SEPARATOR },
      {
        id: 'all',
        type: ActionType.FULL_ACTION,
        icon: 'notifications-active',
        title: 'All activity',
        description: 'Tells you about every new asset',
        selected: true,
      },
      {
        id: 'none',
        type: ActionType.FULL_ACTION,
        icon: 'notifications-off',
        title: 'Nothing',
        description: 'The channel stays silent',
        selected: false,
      },
    ]);
  return <OpenButton onPress={open} />;
};

const topics = ['Leadership', 'Negotiation', 'Workplace safety', 'Data protection', 'Customer service', 'Accounting'];

const Choices = () => {
  const [chosen, setChosen] = useState<readonly string[]>(['Negotiation']);
  const toggle = (topic: string) =>
    setChosen(chosen.includes(topic) ? chosen.filter((other) => other !== topic) : [...chosen, topic]);
  return (
    <CheckboxGroup
      maxElements={3}
      checkboxList={topics.map((label) => ({ label, checked: chosen.includes(label), onPress: () => toggle(label) }))}
    />
  );
};

const Circles = () => {
  const [chosen, setChosen] = useState('first');
  return ['first', 'second'].map((id) => (
    <SimpleRadioButton accessibilityLabel="Choice" key={id} id={id} checked={id === chosen} onPressRadio={setChosen} />
  ));
};

const ARTICLE = `<h2>Before the first day</h2><p>Send the <b>plan of the week</b> early and name <a href="https://learning.example.com">one person to ask</a>.</p>
<ul><li>Laptop and accounts are ready</li><li>The team knows the name<ul><li>and how to say it</li></ul></li></ul><img src="${getLandscape(1)}">
<blockquote>Nobody remembers the slides. Everybody remembers the lunch.</blockquote><table><tr><th>Week</th><th>Topic</th></tr><tr><td>1</td><td>People and places</td></tr><tr><td>2</td><td>First own task</td></tr></table>`;

/** What the kit holds beside the controls of the groups before. */
export const otherControls: readonly StoryGroup[] = [
  {
    name: 'Action sheet',
    stories: [
      {
        name: 'Basic',
        draw: () => (
          <CenteredView>
            <SheetComponent />
          </CenteredView>
        ),
      },
    ],
  },
  { name: 'Tab bar', stories: [{ name: 'Basic', draw: () => <Tabs /> }] },
  {
    name: 'Choices',
    stories: [
      {
        name: 'Checkbox group',
        draw: () => (
          <StretchedView>
            <Choices />
          </StretchedView>
        ),
      },
      {
        name: 'Bare circles',
        draw: () => (
          <CenteredView>
            <Circles />
          </CenteredView>
        ),
      },
    ],
  },
  {
    name: 'Chip list',
    stories: [
      {
        name: 'Basic',
        draw: ({ boolean }) => (
          <StretchedView>
            <ChipList
              chips={topics.map((value, index) => ({ key: value, value, selected: index === 1 }))}
              multiline={boolean('Several lines', true)}
              disableAll={boolean('Disabled', false)}
              onPressItem={doNothing}
              onRemoveItem={boolean('Removable', false) ? doNothing : undefined}
            />
          </StretchedView>
        ),
      },
    ],
  },
  {
    name: 'Numeric list item',
    stories: [
      {
        name: 'Basic',
        draw: ({ text, number, boolean }) => (
          <EdgeToEdge>
            <ListNumericItem
              title={text('Title', 'Assignments to check')}
              count={number('Count', 12)}
              disabled={boolean('Disabled', false)}
              onPress={onPressClick}
            />
            <ListNumericItem title="Nothing to do" count={0} onPress={onPressClick} />
          </EdgeToEdge>
        ),
      },
    ],
  },
  {
    name: 'Loading',
    stories: [
      {
        name: 'Spinner',
        draw: () => (
          <CenteredView>
            <Spinner relative />
          </CenteredView>
        ),
      },
      {
        name: 'Progress',
        draw: ({ number }) => {
          const progress = number('Progress', 0.4);
          const colors = {
            color: ColorsHelper.get('color_accent_primary'),
            trackColor: ColorsHelper.get('color_loading_neutral'),
          };
          return (
            <StretchedView>
              <ProgressBar progress={progress} {...colors} />
              <View style={GalleryStyles.height16} />
              <ProgressBar {...colors} />
              <View style={GalleryStyles.height16} />
              <DownloadActionButton progress={progress} onPress={onPressClick} />
            </StretchedView>
          );
        },
      },
      { name: 'List', draw: () => <ListLoader rows={8} rowHeight={72} /> },
    ],
  },
  {
    name: 'HTML text',
    stories: [
      {
        name: 'Basic',
        draw: () => (
          <View style={GalleryStyles.pushDialogBodyTextContainer}>
            <HtmlView source={ARTICLE} />
          </View>
        ),
      },
      {
        name: 'From a web editor',
        draw: () => (
          <View style={GalleryStyles.pushDialogBodyTextContainer}>
            <HtmlView source={EDITOR_PAGE} />
          </View>
        ),
      },
    ],
  },
  { name: '1,000 rows', stories: rowKinds.map((kind) => ({ name: kind, draw: () => <LongList kind={kind} /> })) },
];
