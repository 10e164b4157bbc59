import type { PropsWithChildren } from 'react';

import { Toolbar, type ToolbarAction } from 'App/Components/Bars/Toolbar';
import { ToolbarActionType } from 'App/Components/Bars/Toolbar/ToolbarActionType';
import { SafeArea } from 'App/Components/Frames/SafeArea';
import { t } from 'App/I18n/i18n';
import { Locales } from 'App/Platform/Locales';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

interface SheetFrameProps {
  title: string;
  onClose: () => void;
  /** The way back to no filter at all; without it the header has no such button. */
  clear?: { disabled: boolean; onPress: () => void };
}

/** Header and ground of every side sheet. */
export const SheetFrame = ({ title, onClose, clear, children }: PropsWithChildren<SheetFrameProps>) => {
  const ground = ColorsHelper.get('color_dialog_background_light');
  const actions: ToolbarAction[] = clear
    ? [
        {
          type: ToolbarActionType.SIMPLE_ACTION,
          icon: 'filters-delete',
          accessibilityLabel: `${t('standard.Clear')}, ${title}`,
          ...clear,
        },
      ]
    : [];
  return (
    <SafeArea safeAreaColor={ground} contentColor={ground} disabledEdges={[Locales.isRightToLeft() ? 'right' : 'left']}>
      <Toolbar.Default theme="side-sheet" title={title} homeIcon="close" onHomePress={onClose} actions={actions} />
      {children}
    </SafeArea>
  );
};
