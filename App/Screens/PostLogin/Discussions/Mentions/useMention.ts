import { useEffect, useEffectEvent, useRef, useState } from 'react';

import * as QuestionsApi from 'App/Api/QuestionsApi';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import type { MentionType } from 'App/Mappers/Comments/records';
import type { MentionableItem, MentionAudience } from 'App/Mappers/Questions/records';
import { useLoad } from 'App/Requests/useLoad';
import { platformLoad } from 'App/Store/core/platformCall';

import { getQuery, type Editor, type EditorEvent } from './editor';
import type { Range } from './editRules';

// One lost request must not cover what is being written.
const getMentionableItems = platformLoad(QuestionsApi.getMentionableItems, { skipNetworkError: true });

/** Binds an editor to its controls, and looks up what its search asks for. Without an audience, mentions are off. */
export const useMention = (
  editor: Editor,
  onEvent: (event: EditorEvent) => void,
  audience: MentionAudience | undefined,
) => {
  const { showGenericErrorSnackbar } = useSnackbarContext();
  const [load, status] = useLoad(getMentionableItems);
  const [found, setFound] = useState<MentionableItem[]>([]);
  // Every key asks again, and one message is enough for all of them.
  const hasToldFailure = useRef(false);
  const { type: searchedType, text: searchText = '' } = getQuery(editor) ?? {};

  const lookUp = (type: MentionType, text: string) => {
    load(
      { ...audience, type, searchText: text },
      {
        onSuccess: (items) => {
          hasToldFailure.current = false;
          setFound(items);
        },
        onError: () => {
          if (!hasToldFailure.current) showGenericErrorSnackbar();
          hasToldFailure.current = true;
        },
      },
    );
  };
  const onQuery = useEffectEvent(lookUp);
  useEffect(() => searchedType && onQuery(searchedType, searchText), [searchedType, searchText]);
  if (!searchedType && found.length) setFound([]);

  return {
    editor,
    isEnabled: audience !== undefined,
    /** What the items panel is there for; nothing while it does not show. */
    searchedType,
    items: found.filter(({ type }) => type === searchedType),
    status,
    tryAgain: () => searchedType && lookUp(searchedType, searchText),
    onEvent,
    field: {
      editor,
      onChangeText: (text: string) => onEvent({ type: 'typed', text, mentionsEnabled: audience !== undefined }),
      onSelect: (selection: Range) => onEvent({ type: 'selected', selection }),
    },
  };
};

export type MentionInput = ReturnType<typeof useMention>;
