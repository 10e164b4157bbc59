import { useState } from 'react';

import { BottomAction } from 'App/Components/Buttons/BottomAction';
import { Button } from 'App/Components/Buttons/Button';
import type { ButtonProps, ButtonTheme } from 'App/Components/Buttons/Button';
import { FAB_SIZES, FabGroup } from 'App/Components/Buttons/Fab';
import type { FabGroupProps } from 'App/Components/Buttons/Fab';
import { IconButton, SIZES } from 'App/Components/Buttons/IconButton';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { decodeEntities } from 'App/Utils/Basics/Html/decodeEntities';
import { getKeys } from 'App/Utils/Basics/records';

import { doNothing, onPress, onPressClick } from '../demo/presses';
import { toGlyph } from '../demo/texts';
import { CenteredView, EdgeToEdge, StretchedView } from '../demo/views';
import type { Knobs } from '../runtime/knobs';
import type { Story, StoryGroup } from '../runtime/story';

export const bottomAction: StoryGroup = {
  name: 'Bottom action',
  stories: [
    {
      name: 'Single',
      draw: ({ text, boolean }) => (
        <EdgeToEdge>
          <BottomAction.Single
            testID="bottom-action-single-raised-button"
            label={decodeEntities(text('Label', 'Start Learning'))}
            isLoading={boolean('isLoading', false)}
            disabled={boolean('disabled', false)}
            onPress={doNothing}
          />
        </EdgeToEdge>
      ),
    },
    {
      name: 'Multiple',
      draw: ({ text }) => (
        <EdgeToEdge>
          <BottomAction.Multiple
            testID="bottom-action-multiple"
            iconInfoLabel="time"
            labelInfoLabel={decodeEntities(text('Label', '1h 30m'))}
            secondaryTextButtonProp={{
              testID: 'secondary-text-button',
              label: 'leave test',
              onPress: doNothing,
            }}
            primaryTextButtonProp={{
              testID: 'primary-text-button',
              label: 'save for later',
              onPress: doNothing,
            }}
          />
        </EdgeToEdge>
      ),
    },
  ],
};

interface ButtonStory {
  name: string;
  kind: keyof typeof Button;
  /** The first one is the default. */
  themes?: readonly [ButtonTheme, ...ButtonTheme[]];
  textStyle: string;
  more?: (knobs: Knobs) => Partial<ButtonProps>;
}

const toStory = ({ name, kind, themes, textStyle, more }: ButtonStory): Story => {
  const Kind = Button[kind];
  return {
    name,
    draw: (knobs) => {
      const theme = themes && knobs.select('Selected', themes, themes[0]);
      return (
        <StretchedView isDark={theme === 'negative'}>
          <Kind
            label="click"
            onPress={onPress}
            textStyle={textStyle}
            theme={theme}
            disabled={knobs.boolean('Disabled', false)}
            fullWidth={knobs.boolean('Full Width', false)}
            icon={themes && knobs.boolean('With Icon', false) ? 'document' : undefined}
            loading={knobs.boolean('Loading', false)}
            {...more?.(knobs)}
          />
        </StretchedView>
      );
    },
  };
};

export const labelButtons: StoryGroup = {
  name: 'Label Buttons',
  stories: [
    toStory({ name: 'Raised', kind: 'Raised', themes: ['primary', 'secondary'], textStyle: 'uppercase' }),
    toStory({
      name: 'Text',
      kind: 'Text',
      themes: ['primary', 'secondary', 'alert', 'negative'],
      textStyle: 'uppercase',
      more: ({ boolean }) => ({ hasRightIcon: boolean('Right icon', false) }),
    }),
    toStory({ name: 'Outlined', kind: 'Outlined', themes: ['primary', 'negative'], textStyle: 'uppercase' }),
    toStory({ name: 'OutlinedChip', kind: 'OutlinedChip', textStyle: 'capitalize' }),
    toStory({ name: 'FilledChip', kind: 'FilledChip', textStyle: 'capitalize' }),
  ],
};

const FloatingComponent = (main: Pick<FabGroupProps, 'size' | 'theme' | 'icon'>) => {
  const [active, setActive] = useState(false);
  return (
    <CenteredView>
      <FabGroup
        {...main}
        active={active}
        onPress={() => setActive(!active)}
        fabButtonsData={[
          { label: 'Build page', icon: 'account', onPress: doNothing },
          { label: 'Navigate', icon: 'download', onPress: doNothing },
        ]}
      />
    </CenteredView>
  );
};

export const iconButtons: StoryGroup = {
  name: 'Icon Buttons',
  stories: [
    {
      name: 'Simple',
      draw: ({ select, text, boolean }) => {
        const size = select('Simple Icon Size', getKeys(SIZES), 'md');
        const theme = select('Simple Icon Theme', ['dark', 'light'], 'dark');
        return (
          <CenteredView isDark={theme === 'light'}>
            <IconButton
              accessibilityLabel="Account"
              size={size}
              theme={theme}
              name={toGlyph(text('Simple Icon Name', 'account')) ?? 'document'}
              disabled={boolean('Simple Icon Disabled', false)}
              onPress={onPressClick}
            />
          </CenteredView>
        );
      },
    },
    {
      name: 'Floating',
      draw: ({ select, text, revision }) => (
        <FloatingComponent
          key={revision}
          size={select('Floating ButtonSize', getKeys(FAB_SIZES), 'md')}
          theme={select('Floating Button Theme', ['primary', 'secondary'], 'primary')}
          icon={toGlyph(text('Floating Button Icon Name', 'plus')) ?? 'plus'}
        />
      ),
    },
    {
      name: 'Raised',
      draw: () => (
        <CenteredView>
          <TypographyText typography="title_01">TODO</TypographyText>
        </CenteredView>
      ),
    },
  ],
};
