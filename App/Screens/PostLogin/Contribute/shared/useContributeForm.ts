import { useState } from 'react';

import type { ContributeDetails, OpenGraphTag } from 'App/Mappers/Contribute/records';

/** Title and description follow a link's preview, each until the learner writes in it. */
export const useContributeForm = (preview?: OpenGraphTag) => {
  const [activeTab, onTabPress] = useState(0);
  const [title, onTitleChange] = useState<string>();
  const [description, onDescriptionChange] = useState<string>();
  const [isPrivate, onVisibilityChange] = useState(false);

  const details: ContributeDetails = {
    title: title ?? preview?.title ?? '',
    description: description ?? preview?.description ?? '',
    isPrivate,
  };
  return {
    details,
    isComplete: details.title !== '' && details.description !== '',
    hasText: details.title !== '' || details.description !== '',
    activeTab,
    onTabPress,
    onTitleChange,
    onDescriptionChange,
    onVisibilityChange,
    clearTexts() {
      onTitleChange(undefined);
      onDescriptionChange(undefined);
    },
  };
};

export type ContributeFormModel = ReturnType<typeof useContributeForm>;
