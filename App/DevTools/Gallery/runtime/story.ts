import type { ReactNode } from 'react';

import type { Knobs } from './knobs';

export interface Story {
  name: string;
  /** Runs again whenever a knob changes. */
  draw: (knobs: Knobs) => ReactNode;
}

export interface StoryGroup {
  name: string;
  stories: readonly Story[];
}

export interface ChosenStory {
  group: string;
  story: Story;
}

export const getStoryId = ({ group, story }: ChosenStory): string => `${group}/${story.name}`;
