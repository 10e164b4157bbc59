import { generateBoxLayoutViewModelFromImageWidgetModel } from 'App/Pages/Layouts/contentModels';
import { useLinkContext } from 'App/Pages/Links/useLinkContext';
import { getImage } from 'App/Store/ContentWidgets/actions';

import { BoxWidget } from '../shared/BoxWidget';
import type { WidgetProps } from '../shared/Widget.types';

/** A picture in its own proportions, which may bear a title and lead somewhere. */
export const ImageWidget = ({ uidWidget, widgetTitle, widgetSettings }: WidgetProps<'image'>) => {
  const links = useLinkContext();
  return (
    <BoxWidget
      title={widgetTitle}
      filename={widgetSettings.imageFilename}
      getPicture={getImage}
      toViewModel={(backgroundImage) =>
        generateBoxLayoutViewModelFromImageWidgetModel({
          ...links,
          identifier: uidWidget,
          currentModel: { ...widgetSettings, backgroundImage },
        })
      }
    />
  );
};
