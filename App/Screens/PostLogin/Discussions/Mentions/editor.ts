import { MentionTypeSymbol, type MentionText, type MentionType } from 'App/Mappers/Comments/records';
import type { MentionableItem } from 'App/Mappers/Questions/records';
import { getKeyByValue } from 'App/Utils/Basics/records';

import { applyEdit, findEdit, getGrowth, widenDeletion, type Edit, type Range } from './editRules';

/** A mention in the making: its symbol, and the part of a name that was typed behind it. */
interface Search extends Range {
  type: MentionType;
}

/** Everything that an input with mentions remembers. */
export interface Editor extends MentionText {
  selection: Range;
  search?: Search;
  /** The kinds of mention to choose from, or what the search has found. */
  panel?: 'types' | 'items';
  /** A new record whenever the control is to take the keyboard and put its caret there, or without a position to let go of it. */
  caret: { position?: number };
}

export type EditorEvent =
  | { type: 'typed'; text: string; mentionsEnabled: boolean }
  | { type: 'selected'; selection: Range }
  | { type: 'toggled' }
  | { type: 'typeChosen'; mentionType: MentionType }
  | { type: 'itemChosen'; item: MentionableItem }
  | { type: 'panelClosed' }
  | { type: 'resumed' };

const caretAt = (position: number): Range => ({ start: position, end: position });

export const createEditor = ({ text, mentions }: MentionText = { text: '', mentions: [] }): Editor => ({
  text,
  mentions,
  selection: caretAt(text.length),
  caret: {},
});

/** What the items panel is to show. */
export const getQuery = ({ text, search, panel }: Editor) =>
  search && panel === 'items' ? { type: search.type, text: text.slice(search.start + 1, search.end) } : undefined;

const endSearch = (editor: Editor): Editor => ({ ...editor, search: undefined, panel: undefined });

const change = (editor: Editor, edit: Edit): Editor => ({
  ...editor,
  ...applyEdit(editor, edit),
  selection: caretAt(edit.start + edit.inserted.length),
});

export const withCaret = (editor: Editor): Editor => ({ ...editor, caret: { position: editor.selection.start } });

const moveSearch = (editor: Editor, edit: Edit): Editor => {
  const { search } = editor;
  if (!search || edit.start > search.end) return editor;
  const growth = getGrowth(edit);
  if (edit.start > search.start)
    return { ...editor, search: { ...search, end: Math.max(search.end, edit.end) + growth }, panel: 'items' };
  if (edit.end > search.start) return endSearch(editor);
  return { ...editor, search: { ...search, start: search.start + growth, end: search.end + growth } };
};

const openSearch = (editor: Editor, start: number, type: MentionType): Editor => ({
  ...editor,
  search: { start, end: start + 1, type },
  panel: 'items',
});

/** Only a symbol that stands alone begins a mention: that in an e-mail address does not. */
const openSearchAtSymbol = (editor: Editor, position: number): Editor => {
  const { text } = editor;
  const type = getKeyByValue(MentionTypeSymbol, text.charAt(position));
  const standsAlone = /^[ \n]*$/.test(text.charAt(position - 1) + text.charAt(position + 1));
  return type && standsAlone ? openSearch(editor, position, type) : editor;
};

const type = (editor: Editor, text: string): Editor => {
  const typed = findEdit(editor.text, text, editor.selection);
  const edit = widenDeletion(typed, editor.mentions);
  const changed = openSearchAtSymbol(moveSearch(change(editor, edit), edit), edit.start);
  return changed.text === text ? changed : withCaret(changed);
};

/** One character of leeway, since a control may report a keystroke's selection before its text. */
const isInSearch = ({ start, end }: Range, search: Search) =>
  [start, end].some((position) => position > search.start && position <= search.end) ||
  Math.abs(search.end - end) === 1;

const select = (editor: Editor, selection: Range): Editor => {
  if (selection.start === editor.selection.start && selection.end === editor.selection.end) return editor;
  const moved = { ...editor, selection };
  return editor.search && !isInSearch(selection, editor.search) ? endSearch(moved) : moved;
};

const insertSymbol = (editor: Editor, mentionType: MentionType): Editor => {
  const [start = 0, end = 0] = [editor.selection.start, editor.selection.end].map((position) =>
    Math.min(position, editor.text.length),
  );
  const changed = change(editor, { start, end, inserted: MentionTypeSymbol[mentionType] });
  return withCaret(openSearch(changed, start, mentionType));
};

const addMention = (editor: Editor, item: MentionableItem): Editor => {
  if (!editor.search) return editor;
  const { start, end } = editor.search;
  const mention = { ...item, label: MentionTypeSymbol[item.type] + item.label, position: start };
  const changed = change(editor, { start, end, inserted: mention.label });
  const mentions = [...changed.mentions, mention].sort((one, other) => one.position - other.position);
  return withCaret(endSearch({ ...changed, mentions }));
};

export const editorReducer = (editor: Editor, event: EditorEvent): Editor => {
  switch (event.type) {
    case 'typed':
      if (event.text === editor.text) return editor;
      return event.mentionsEnabled
        ? type(editor, event.text)
        : change(editor, findEdit(editor.text, event.text, editor.selection));
    case 'selected':
      return select(editor, event.selection);
    case 'toggled':
      return { ...editor, panel: editor.panel ? undefined : 'types' };
    case 'typeChosen':
      return insertSymbol(editor, event.mentionType);
    case 'itemChosen':
      return addMention(editor, event.item);
    case 'panelClosed':
      return withCaret(endSearch(editor));
    case 'resumed':
      return withCaret(editor);
  }
};
