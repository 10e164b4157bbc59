export interface AnswerOption {
  id: string;
  text: string;
  /** Stands for "no answer" in a drop-down list. */
  isEmpty?: boolean;
}

/** What all answer controls share. None keeps an answer: it reports a change at once and shows what it is given. */
export interface AnswerProps<Value> {
  /** The question in plain words: screen readers say it as they enter the control. */
  name: string;
  value: Value;
  onChange: (value: Value) => void;
  /** Takes no input for the moment. */
  disabled?: boolean;
  /** The answer is final, and is there to be read. */
  isReadOnly?: boolean;
  error?: string | undefined;
  testID?: string;
}
