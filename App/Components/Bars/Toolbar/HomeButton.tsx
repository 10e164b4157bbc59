import { t } from 'App/I18n/i18n';
import { Icons } from 'App/Theme/Icons';

import { ToolbarIconButton } from './ToolbarIconButton';
import type { HomeIcon, ToolbarTheme } from './types';

interface HomeButtonProps {
  icon: HomeIcon;
  theme: ToolbarTheme;
  disabled?: boolean;
  onPress?: () => void;
}

export const HomeButton = ({ icon, ...rest }: HomeButtonProps) => {
  if (icon === 'arrow-left')
    return (
      <ToolbarIconButton {...rest} icon={Icons.get(icon)} id="navigation_button_back" label={t('standard.Back')} />
    );
  return (
    <ToolbarIconButton
      {...rest}
      icon={icon}
      id={`navigation_button_${icon}`}
      label={icon === 'menu' ? t('standard.Menu') : t('standard.Close')}
    />
  );
};
