import { Button } from 'App/Components/Buttons/Button';
import type { SvgName } from 'App/Components/Media/SvgIllustrations';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

import { SlatePage } from '../shared/SlatePage';

interface AccessDeniedViewModel {
  title: string;
  description: string;
  svgName: SvgName;
  button?: { title: string; isLoading?: boolean; onPress: () => void };
  onBackPress?: () => void;
}

export const AccessDeniedView = ({
  model: { title, description, svgName, button, onBackPress },
}: {
  model: AccessDeniedViewModel;
}) => (
  <Skeleton
    type="Navigation"
    isTransparent
    offlineBannerType="Interactable"
    backgroundColor={ColorsHelper.get('color_layout_surface')}
    {...(onBackPress ? { homeIcon: 'arrow-left', onHomePress: onBackPress } : { disableAndroidBackAction: true })}
  >
    <SlatePage slate={{ type: 'svg', svg: svgName, title, subtitle: description }}>
      {button && (
        <Button.Raised
          fullWidth
          textStyle="uppercase"
          label={button.title}
          loading={button.isLoading}
          onPress={button.onPress}
        />
      )}
    </SlatePage>
  </Skeleton>
);
