import type { ReactNode } from 'react';

import type { KnobValues, Knobs } from './knobs';

export interface Story {
  name: string;
  /** Runs again whenever a knob changes. */
  draw: (knobs: Knobs) => ReactNode;
  /** What the sheet of all states starts from, where the knobs' own defaults would hide what the others do. */
  onSheet?: KnobValues;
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
