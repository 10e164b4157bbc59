import { generateBoxLayoutViewModelFromCustomContentBoxWidgetModel } from 'App/Pages/Layouts/contentModels';
import { useLinkContext } from 'App/Pages/Links/useLinkContext';
import { getBackgroundImage } from 'App/Store/ContentWidgets/actions';

import { BoxWidget } from '../shared/BoxWidget';
import type { WidgetProps } from '../shared/Widget.types';

/** Texts and a button, on a colour or a picture. */
export const CustomContentBoxWidget = (props: WidgetProps<'customcontentbox'>) => {
  const { widgetTitle, widgetSettings, canShowLoadMore } = props;
  const links = useLinkContext();
  return (
    <BoxWidget
      canShowLoadMore={canShowLoadMore}
      title={widgetTitle}
      filename={widgetSettings.backgroundImage}
      getPicture={getBackgroundImage}
      toViewModel={(backgroundImage) =>
        generateBoxLayoutViewModelFromCustomContentBoxWidgetModel({
          ...links,
          currentModel: { ...widgetSettings, backgroundImage },
        })
      }
    />
  );
};
