import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';

import { BaseButton } from './BaseButton';
import type { ButtonProps } from './BaseButton';

export type { ButtonProps } from './BaseButton';
export type { ButtonTheme } from './buttonLooks';

export const RaisedButton = (props: ButtonProps) => (
  <BaseButton {...props} kind="raised" onPressIn={useSnackbarContext().notePress} />
);
export const TextButton = (props: ButtonProps) => <BaseButton {...props} kind="text" />;
export const OutlinedButton = (props: ButtonProps) => <BaseButton {...props} kind="outlined" />;
const OutlinedChip = (props: ButtonProps) => <BaseButton {...props} kind="outlinedChip" />;
const FilledChip = (props: ButtonProps) => <BaseButton {...props} kind="filledChip" />;

export const Button = { Raised: RaisedButton, Text: TextButton, Outlined: OutlinedButton, OutlinedChip, FilledChip };
