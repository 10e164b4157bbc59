import { useState } from 'react';

import { Chip } from 'App/Components/Buttons/Chip';
import { BadgeIcon, BadgeStatus } from 'App/Components/Feedback/Badge';
import { Rating, Stars } from 'App/Components/Inputs/Rating';
import { CommentBubble } from 'App/Components/Lists/CommentBubble';
import { InfoLabel } from 'App/Components/Text/InfoLabel';
import { dayjs } from 'App/I18n/dates';

import { PORTRAIT } from '../demo/pictures';
import { onPress, onPressClick, onPressRating, onPressRatingWrapper } from '../demo/presses';
import { placeholderText, toGlyph } from '../demo/texts';
import { CenteredView } from '../demo/views';
import type { Knobs } from '../runtime/knobs';
import type { StoryGroup } from '../runtime/story';

const badgeThemes = ['light', 'dark', 'success', 'alert', 'error'] as const;

export const badges: StoryGroup = {
  name: 'Badge',
  stories: [
    {
      name: 'Status',
      draw: ({ select, text }) => (
        <CenteredView>
          <BadgeStatus theme={select('Theme', badgeThemes, 'success')} text={text('Label', 'Label').toUpperCase()} />
        </CenteredView>
      ),
    },
    {
      name: 'Icon',
      draw: ({ select, text }) => (
        <CenteredView>
          <BadgeIcon theme={select('Theme', badgeThemes, 'success')} icon={text('Icon name', 'check')} />
        </CenteredView>
      ),
    },
  ],
};

const readChip = ({ number, text, boolean }: Knobs) => ({
  label: 'Label',
  textMaxLength: number('Max Length', 0),
  size: text('Size', 'large'),
  showAvatar: boolean('Show Avatar', true),
  avatarFirstname: text('Avatar first name', 'Name'),
  avatarLastname: text('Avatar last name', 'Last name'),
  avatarSource: { uri: text('Avatar url', PORTRAIT) },
});

export const chips: StoryGroup = {
  name: 'Chip',
  stories: [
    {
      name: 'With close action',
      draw: (knobs) => (
        <CenteredView>
          <Chip
            chipKey="key"
            onClose={onPress}
            onAction={onPress}
            showCloseAnimation={knobs.boolean('Animation', false)}
            {...readChip(knobs)}
          />
        </CenteredView>
      ),
    },
    {
      name: 'Without close action',
      draw: (knobs) => (
        <CenteredView>
          <Chip chipKey="key2" onAction={onPress} {...readChip(knobs)} />
        </CenteredView>
      ),
    },
  ],
};

export const infoLabel: StoryGroup = {
  name: 'Info Label',
  stories: [
    {
      name: 'Basic',
      draw: ({ text, select }) => (
        <CenteredView>
          <InfoLabel
            icon={toGlyph(text('Icon', 'html-page')) ?? 'document'}
            label={text('Label', 'Document')}
            type={select('Type ', ['default', 'alert'], 'default')}
          />
        </CenteredView>
      ),
    },
  ],
};

const starSizes = ['sm', 'md', 'lg'] as const;

export const rating: StoryGroup = {
  name: 'Rating',
  stories: [
    {
      name: 'Basic',
      draw: ({ select, number, boolean }) => (
        <CenteredView>
          <Stars
            size={select('Size', starSizes, 'sm')}
            selectedStars={number('Selected', 3)}
            totalStars={number('Total', 5)}
            readOnly={boolean('Read only', true)}
            showValue={boolean('Show value', true)}
            onRating={onPressRating}
          />
        </CenteredView>
      ),
    },
    {
      name: 'Wrapper',
      draw: ({ select, number, boolean }) => (
        <CenteredView>
          <Rating
            size={select('Size', starSizes, 'sm')}
            selectedStars={number('Selected', 3)}
            totalStars={number('Total', 5)}
            loading={boolean('Loading', false)}
            enableRating={boolean('Enable Rating', true)}
            onRatingSubmit={onPressRatingWrapper}
          />
        </CenteredView>
      ),
    },
  ],
};

const COMMENT_HTML =
  '<p>What <b>surprised me most</b> was how much <i>easier</i> it gets in the second week.<br>😀<br>There is a good summary on <a href="https://learning.example.com/summary">learning.example.com</a></p>';

interface CommentProps {
  mode: 'text' | 'html';
  body: string;
  withAvatar: boolean;
  type: string;
  title: string;
  likes: number;
  dislikes: number;
  canBeBest: boolean;
  withReply: boolean;
  footerLabel: string;
  badgeText: string;
  badgeTheme: string;
}

const Comment = ({ body, withAvatar, likes, dislikes, canBeBest, withReply, ...bubble }: CommentProps) => {
  const [reaction, setReaction] = useState<'like' | 'dislike'>();
  const [best, setBest] = useState(false);
  const react = (next: 'like' | 'dislike') => setReaction(reaction === next ? undefined : next);
  return (
    <CenteredView>
      <CommentBubble
        {...bubble}
        id="1"
        avatar={withAvatar ? { firstname: 'Mara Lindqvist', uri: PORTRAIT } : undefined}
        timestamp={dayjs().format('LT')}
        likes={likes + Number(reaction === 'like')}
        dislikes={dislikes + Number(reaction === 'dislike')}
        myReaction={reaction}
        onLike={() => react('like')}
        onDislike={() => react('dislike')}
        best={canBeBest ? best : undefined}
        onSelectBest={() => setBest(!best)}
        onReply={withReply ? onPressClick : undefined}
      >
        {body}
      </CommentBubble>
    </CenteredView>
  );
};

export const comment: StoryGroup = {
  name: 'Comment',
  stories: [
    {
      name: 'Basic',
      draw: ({ select, boolean, text, number, revision }) => {
        const mode = select('Mode', ['text', 'html'], 'text');
        return (
          <Comment
            key={revision}
            mode={mode}
            withAvatar={boolean('With Avatar', true)}
            type={text('Type', 'This is the type of the comment')}
            title={text('Title', 'This is the title of the comment')}
            likes={number('Likes', 4)}
            dislikes={number('Dislikes', 2)}
            canBeBest={boolean('Show Best Button', false)}
            withReply={boolean('With Reply', true)}
            footerLabel={text(
              'Footer Label',
              'Related to: What i learnt from rejecting design candidates - and what you should not do as an applicant',
            )}
            badgeText={text(' Badge Title', 'Best Answer')}
            badgeTheme={select('Badge Theme', ['alert', 'success', 'error', 'light', 'dark'], 'success')}
            body={mode === 'html' ? COMMENT_HTML : placeholderText(13, revision)}
          />
        );
      },
    },
  ],
};
