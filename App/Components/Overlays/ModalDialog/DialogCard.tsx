import { View, useWindowDimensions } from 'react-native';

import { ElevationStyles } from 'App/Components/shared/ElevationStyles';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius } from 'App/Theme/Metrics';
import type { ModalDialogParams } from 'App/Utils/Overlays/Overlays.types';

import { DefaultDialog } from './DefaultDialog';
import { GamificationDialog } from './GamificationDialog';
import type { PressButton } from './makeDialogFunctions';

/** How dark it is behind a dialog, from 0 to 1. */
export const DIALOG_VEIL = 0.8;
const MAX_WIDTH = 440;

export interface DialogCardProps {
  params: ModalDialogParams;
  press: PressButton;
}

export const DialogCard = ({ params, press }: DialogCardProps) => {
  const width = Math.min(useWindowDimensions().width - 32, MAX_WIDTH);
  return (
    <View style={[getStyles().card, { width }]}>
      {params.type === 'gamification' ? (
        <GamificationDialog params={params} press={press} />
      ) : (
        <DefaultDialog params={params} press={press} width={width} />
      )}
    </View>
  );
};

const getStyles = themedStyles(() => ({
  card: {
    flexShrink: 1,
    borderRadius: Radius.radius_large,
    backgroundColor: ColorsHelper.get('color_dialog_background_light'),
    ...ElevationStyles.get(6),
  },
}));
