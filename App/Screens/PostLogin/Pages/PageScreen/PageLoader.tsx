import { View } from 'react-native';

import { loadingProperties } from 'App/Components/Accessibility/properties';
import { LayoutColumn } from 'App/Pages/Layouts/LayoutColumn';
import { DISPLAY_MODE } from 'App/Utils/Constants/pages';
import { CardsLoading } from 'App/Widgets/shared/CardsLoading';
import { WidgetFrame } from 'App/Widgets/shared/WidgetFrame';

/**
 * Stands on a page until its widgets are known; from then on each shows its own outlines. Most pages begin with cards below
 * a title and a row of choices, so these have their place here, and the cards are where they will be.
 */
export const PageLoader = () => (
  <View {...loadingProperties()}>
    <WidgetFrame title=" ">
      <LayoutColumn filterHeaderProps={{}}>
        <CardsLoading displayMode={DISPLAY_MODE.GRID} />
      </LayoutColumn>
    </WidgetFrame>
  </View>
);
