import { ListAvatarItem } from 'App/Components/Lists/ListAvatarItem';
import { ListCalendarItem } from 'App/Components/Lists/ListCalendarItem';
import { ListContentItem } from 'App/Components/Lists/ListContentItem';
import { ListSimpleItem } from 'App/Components/Lists/ListSimpleItem';
import { AVATAR_STYLES } from 'App/Components/Media/Avatar';
import { CalendarAvatar } from 'App/Components/Media/CalendarAvatar';
import { getKeys } from 'App/Utils/Basics/records';

import { getLandscape, PORTRAIT } from '../demo/pictures';
import { onPressClick } from '../demo/presses';
import { toGlyph } from '../demo/texts';
import { CenteredView, EdgeToEdge } from '../demo/views';
import type { Knobs } from '../runtime/knobs';
import type { StoryGroup } from '../runtime/story';

const statusKeys = [
  'new',
  'expiring',
  'outdated',
  'progress',
  'done',
  'locked',
  'private',
  'unpublished',
  'moderated',
  'waiting',
  'overbooking',
  'preparing',
  'uploading',
] as const;
const simpleTypes = [
  'text',
  'select',
  'toggle',
  'badge',
  'radio',
  'select-with-badge',
  'toggle-with-badge',
  'custom-with-badge',
  'radio-with-badge',
] as const;
const avatarTypes = [
  'select',
  'action',
  'text',
  'select-with-badge',
  'action-with-badge',
  'gamification-simple',
  'gamification-with-action',
] as const;
const contentTypes = [
  'elearning',
  'classroom',
  'webinar',
  'asset',
  'learning_plan',
  'contribute_link',
  'playlist',
  'external',
] as const;

const rowPresses = {
  onPressMain: onPressClick,
  onPressLeftIcon: onPressClick,
  onPressRightIcon: onPressClick,
  onStop: onPressClick,
};

const readIcons = ({ text }: Knobs, left: string, right: string) => ({
  leftIcon: toGlyph(text('Left Icon Name', left)),
  rightIcon: toGlyph(text('Right Icon Name', right)),
});

const readProgress = ({ boolean, number }: Knobs) => ({
  spinner: boolean('Show spinner', false),
  showProgress: boolean('Show progress', false),
  progress: number('Progress', 0.5),
});

export const listItems: StoryGroup = {
  name: 'List Item',
  stories: [
    {
      name: 'Simple',
      onSheet: { Type: 'select-with-badge' },
      draw: (knobs) => {
        const { text, select, boolean } = knobs;
        return (
          <EdgeToEdge>
            <ListSimpleItem
              title={text('Title', 'Title')}
              description={text('Description', 'Description')}
              type={select('Type', simpleTypes, 'select')}
              badge={select('Badge', statusKeys, 'new')}
              disabled={boolean('Disabled', false)}
              {...readIcons(knobs, 'account', 'close')}
              selected={boolean('Selected', false)}
              textInverted={boolean('Text inverted', false)}
              onPress={onPressClick}
            />
          </EdgeToEdge>
        );
      },
    },
    {
      name: 'Avatar',
      draw: (knobs) => {
        const { text, select, boolean } = knobs;
        return (
          <EdgeToEdge>
            <ListAvatarItem
              title={text('Title', 'Title')}
              description={text('Description', 'Description')}
              totalScore={text('Total Score', '141')}
              type={select('Type', avatarTypes, 'action')}
              disabled={boolean('Disabled', false)}
              {...readIcons(knobs, 'alert', 'more-vert')}
              avatarIcon={toGlyph(text('Avatar Icon Name', 'account'))}
              selected={boolean('Selected', false)}
              avatarFirstname={text('Name', 'Name')}
              avatarLastname={text('Lastname', 'Lastname')}
              avatarSource={{ uri: text('Avatar Url', PORTRAIT) }}
              avatarSize={select('Avatar size', getKeys(AVATAR_STYLES), undefined)}
              avatarIsRounded={boolean('Is rounded', true)}
              badge={select('Badge', ['alert', 'success', 'locked', 'progress', 'failed', 'error'], 'success')}
              {...readProgress(knobs)}
              isMe={boolean('Is Me', false)}
              position={text('Position', '12')}
              badgeText={text('Badge Text', '')}
              {...rowPresses}
            />
          </EdgeToEdge>
        );
      },
    },
    {
      name: 'Content',
      draw: (knobs) => {
        const { text, select, boolean, number } = knobs;
        return (
          <EdgeToEdge>
            <ListContentItem
              title={text('Title', 'Gamification: Understanding The Basics')}
              description={text('Description', 'Description molto lunga per vedere se tutto funziona come deve')}
              type={select('Type', ['select', 'action', 'text'], 'action')}
              disabled={boolean('Disabled', false)}
              {...readIcons(knobs, 'alert', 'more-vert')}
              selected={boolean('Selected', false)}
              imageUrl={text('Image Url', getLandscape(0))}
              badge={select('Badge', statusKeys, 'new')}
              {...readProgress(knobs)}
              contentType={select('Content Type', contentTypes, 'elearning')}
              rating={number('Rating', 3)}
              isAuthorDescription={boolean('Description is Author', false)}
              showDivider={boolean('Show Divider', false)}
              {...rowPresses}
            />
          </EdgeToEdge>
        );
      },
    },
    {
      name: 'Calendar',
      draw: (knobs) => {
        const { text, select, boolean } = knobs;
        return (
          <EdgeToEdge>
            <ListCalendarItem
              date={new Date()}
              title={text('Title', 'How to Gracefully Deflect a Question You Don’t Want to answer and blablabla')}
              warning={text('Warning', 'Maximum Enrollment Quota Reached')}
              description={text(
                'Description',
                'From 01/08/2019 to 01/24/2019 San Diego and blablabla and blablabla and blablablabla',
              )}
              type={select('Type', ['select', 'action', 'text'], 'action')}
              disabled={boolean('Disabled', false)}
              {...readIcons(knobs, 'alert', 'more-vert')}
              selected={boolean('Selected', false)}
              {...readProgress(knobs)}
              badge={select('Badge', statusKeys, 'new')}
              {...rowPresses}
            />
          </EdgeToEdge>
        );
      },
    },
  ],
};

export const calendarAvatar: StoryGroup = {
  name: 'CalendarAvatar',
  stories: [
    {
      name: 'Basic',
      draw: ({ select, boolean }) => (
        <CenteredView>
          <CalendarAvatar
            size={select('Size', ['medium', 'small'], 'medium')}
            selected={boolean('Selected', false)}
            date={new Date()}
            onPress={onPressClick}
          />
        </CenteredView>
      ),
    },
  ],
};
