import { useState } from 'react';
import { View } from 'react-native';

import { DefaultToolbar, Toolbar } from 'App/Components/Bars/Toolbar';
import type { ToolbarAction } from 'App/Components/Bars/Toolbar';
import { ToolbarActionType } from 'App/Components/Bars/Toolbar/ToolbarActionType';
import { Button } from 'App/Components/Buttons/Button';
import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { InlineNotification } from 'App/Components/Feedback/InlineNotification';
import { SearchInput } from 'App/Components/Inputs/SearchInput';
import { PieChart } from 'App/Components/Media/PieChart';
import { VectorIcon } from 'App/Components/Media/VectorIcon';
import { ExpandableHtml } from 'App/Components/Text/ExpandableHtml';
import { HtmlView } from 'App/Components/Text/HtmlView';
import { Icons } from 'App/Theme/Icons';

import { illustrationNames } from '../demo/illustrations';
import { getLandscape } from '../demo/pictures';
import { onCustomActionPress, onPressClick, showAlert } from '../demo/presses';
import { CenteredView, EdgeToEdge, StretchedView } from '../demo/views';
import { GalleryStyles } from '../GalleryStyles';
import type { StoryGroup } from '../runtime/story';

export const inlineNotification: StoryGroup = {
  name: 'Inline notification',
  stories: [
    {
      name: 'Basic',
      draw: ({ select, text }) => (
        <EdgeToEdge>
          <InlineNotification
            type={select('Type', ['success', 'error', 'alert', 'neutral'], 'success')}
            title={text('Title', 'Message')}
            subtitle={text('Subtitle', 'Description')}
          />
        </EdgeToEdge>
      ),
    },
  ],
};

const heading = '<h1 style="color: blue">The first hundred days</h1>';
const LONG_HTML = `<p>${[0, 1, 0].map((time) => `${heading}<img src="${getLandscape(time === 1 ? 1 : 0)}">`).join('')}${heading}${heading}<a href="https://learning.example.com/days">All hundred days</a></p>`;

export const expandableHtml: StoryGroup = {
  name: 'ExpandableHtml',
  stories: [
    {
      name: 'Basic',
      draw: ({ number, revision }) => (
        <View style={GalleryStyles.pushDialogBodyTextContainer}>
          <ExpandableHtml key={revision} heightShrinked={number('Shrinked height', 300)}>
            <HtmlView source={LONG_HTML} />
          </ExpandableHtml>
        </View>
      ),
    },
  ],
};

export const searchInput: StoryGroup = {
  name: 'SearchInput',
  stories: [
    {
      name: 'Basic',
      draw: ({ text }) => (
        <CenteredView>
          <SearchInput
            placeholder={text('Placeholder', 'Search for ...')}
            text={text('Text', '')}
            onChangeText={() => showAlert('Use Addons tab to change the text')}
            onSubmitEditing={(submitted) => showAlert(`Submit:\n${submitted}`)}
          />
        </CenteredView>
      ),
    },
  ],
};

const RESET_SENT = 'We have sent you an email with the password reset link. Click on the link to reset your password.';

export const blankSlate: StoryGroup = {
  name: 'BlankSlate',
  stories: [
    {
      name: 'Basic SVG',
      // Half a hundred illustrations: the texts once are enough.
      onSheet: { Title: '', Subtitle: '' },
      draw: ({ select, text }) => (
        <CenteredView>
          <BlankSlate
            type="svg"
            svg={select('Svg', ['NOT_VALID_SVG', ...illustrationNames], 'Accessibility')}
            size={select('Size', ['small', 'medium', 'large'], 'medium')}
            title={text('Title', 'Reset Link Sent')}
            subtitle={text('Subtitle', RESET_SENT)}
            customAccentColor={text('Accent Color', '#009986')}
          />
        </CenteredView>
      ),
    },
    {
      name: 'Basic Lottie',
      draw: ({ select, text }) => (
        <CenteredView>
          <BlankSlate
            type="lottie"
            file={select('Lottie file', ['EmailSent', 'BotTyping', 'Done', 'Voice'], 'EmailSent')}
            size={select('Size', ['small', 'medium', 'large'], 'medium')}
            title={text('Title', 'Reset Link Sent')}
            subtitle={text('Subtitle', RESET_SENT)}
          />
        </CenteredView>
      ),
    },
  ],
};

const slices = [
  { label: 'Not Started', value: 12, color: '#E3ADB5' },
  { label: 'In Progress', value: 43, color: '#95B8E3' },
  { label: 'Completed', value: 120, color: '#008080' },
];

const ChartComponent = (look: { totalLabel: string; animated: boolean }) => {
  const [isShown, setIsShown] = useState(false);
  return (
    <>
      <Button.Raised
        label="SHOW/HIDE CHART"
        icon="power"
        theme="primary"
        textStyle="uppercase"
        onPress={() => setIsShown(!isShown)}
      />
      {isShown && <PieChart {...look} data={slices} />}
    </>
  );
};

export const pieChart: StoryGroup = {
  name: 'PieChart',
  stories: [
    {
      name: 'Basic',
      draw: ({ boolean, text, revision }) => (
        <StretchedView>
          <ChartComponent key={revision} animated={boolean('Animated', true)} totalLabel={text('Label', 'Courses')} />
        </StretchedView>
      ),
    },
  ],
};

export const vectorIcons: StoryGroup = {
  name: 'Vector Icons',
  stories: [
    {
      name: 'Basic',
      draw: ({ text, number }) => (
        <CenteredView>
          <VectorIcon icon={text('Icon', 'fd fd-home')} color={text('Color', 'teal')} size={number('Size', 128)} />
        </CenteredView>
      ),
    },
  ],
};

const toolbarThemes = ['color', 'side-sheet', 'transparent'] as const;
const labelAction: ToolbarAction = {
  type: ToolbarActionType.SIMPLE_ACTION,
  label: 'Label',
  disabled: false,
  onPress: onPressClick,
};
const getIconAction = (icon: 'more-vert' | 'virtualcoach'): ToolbarAction => ({
  type: ToolbarActionType.SIMPLE_ACTION,
  icon: Icons.get(icon),
  accessibilityLabel: icon === 'virtualcoach' ? 'Coach' : undefined,
  disabled: false,
  onPress: onPressClick,
});

export const toolbars: StoryGroup = {
  name: 'Toolbars',
  stories: [
    {
      name: 'Default',
      draw: ({ select, boolean }) => {
        const toolbar = {
          title: 'Page Title',
          subTitle: select('SubTitle', ['subheading', ''], ''),
          theme: select('Theme', toolbarThemes, 'color'),
          homeIcon: select('Left Icon', ['arrow-left', 'close', ''], 'arrow-left') || undefined,
          enableShadow: boolean('Shadow', true),
          isLoading: boolean('Is Loading', false),
          hasProgressBar: boolean('IsProgressBar', false),
          disableHomePress: boolean('Disable Home Press', false),
          onHomePress: onPressClick,
        };
        const follow: ToolbarAction = {
          type: ToolbarActionType.CUSTOM_ACTION,
          actionId: '1',
          icon: Icons.get('plus'),
          label: 'Follow',
          hidden: false,
          disabled: boolean('Action Disabled', false),
          hasRightIcon: boolean('Has Right Icon', false),
          onPress: onCustomActionPress,
        };
        return (
          <View style={GalleryStyles.toolbars}>
            <DefaultToolbar {...toolbar} />
            <DefaultToolbar {...toolbar} actions={[labelAction]} />
            <DefaultToolbar {...toolbar} actions={[labelAction, { ...labelAction, label: 'Other' }]} />
            <DefaultToolbar {...toolbar} actions={[getIconAction('more-vert')]} />
            <DefaultToolbar {...toolbar} actions={[getIconAction('virtualcoach'), getIconAction('more-vert')]} />
            <DefaultToolbar
              {...toolbar}
              titleIcon={{ name: 'airplane-off', color: 'red', backgroundColor: 'red' }}
              actions={[follow]}
            />
          </View>
        );
      },
    },
    {
      name: 'Search',
      draw: () => (
        <Toolbar.Search
          theme="color"
          title="Page Title"
          focusInit
          placeholder="Search courses, content and more"
          onHomePress={onPressClick}
        />
      ),
    },
  ],
};
