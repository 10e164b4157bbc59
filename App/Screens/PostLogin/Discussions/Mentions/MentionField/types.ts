import type { Editor } from '../editor';
import type { Range } from '../editRules';

export interface MentionFieldProps {
  editor: Editor;
  onChangeText: (text: string) => void;
  onSelect: (selection: Range) => void;
  /** What screen readers call it. */
  label: string;
  placeholder?: string;
  /** It takes all the room there is; otherwise it grows with its text, up to a few lines. */
  fills?: boolean;
  testID: string;
}
