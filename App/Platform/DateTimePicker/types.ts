import type { ComponentType } from 'react';

export type PickerMode = 'date' | 'time' | 'datetime';

export interface PickerControlProps {
  mode: PickerMode;
  /** What the mode doesn't ask for, such as the time of a day, is taken from this. */
  initial: Date;
  /** Gets nothing while what has been typed is no date. */
  onChange: (date: Date | undefined) => void;
  /** The enter key, where there is one. */
  onSubmit: () => void;
  label: string;
  languageTag: string;
  colors: { text: string; accent: string; border: string };
}

export interface DateTimePicker {
  /** Where the system has a dialog of its own. Answers nothing when the learner dismisses it. */
  askInSystemDialog?: (mode: PickerMode, initial: Date) => Promise<Date | undefined>;
  /** Everywhere else: the calendar, the wheels or the field, for a dialog of the client's. */
  Control: ComponentType<PickerControlProps>;
}
