import { generateBoxLayoutViewModelFromCustomContentBoxWidgetModel } from 'App/Pages/Layouts/contentModels';
import { useLinkContext } from 'App/Pages/Links/useLinkContext';
import { getBackgroundImage } from 'App/Store/ContentWidgets/actions';

import { BoxWidget } from '../shared/BoxWidget';
import type { WidgetProps } from '../shared/Widget.types';

/** Texts and a button, on a colour or a picture. */
export const CustomContentBoxWidget = ({ uidWidget, widgetTitle, widgetSettings }: WidgetProps<'customcontentbox'>) => {
  const links = useLinkContext();
  return (
    <BoxWidget
      title={widgetTitle}
      filename={widgetSettings.backgroundImage}
      getPicture={getBackgroundImage}
      toViewModel={(backgroundImage) =>
        generateBoxLayoutViewModelFromCustomContentBoxWidgetModel({
          ...links,
          identifier: uidWidget,
          currentModel: { ...widgetSettings, backgroundImage },
        })
      }
    />
  );
};
