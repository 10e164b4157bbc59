import { generateBoxLayoutViewModelFromImageWidgetModel } from 'App/Pages/Layouts/contentModels';
import { useLinkContext } from 'App/Pages/Links/useLinkContext';
import { getImage } from 'App/Store/ContentWidgets/actions';

import { BoxWidget } from '../shared/BoxWidget';
import type { WidgetProps } from '../shared/Widget.types';

/** A picture in its own proportions, which may bear a title and lead somewhere. */
export const ImageWidget = (props: WidgetProps<'image'>) => {
  const { widgetTitle, widgetSettings, canShowLoadMore } = props;
  const links = useLinkContext();
  return (
    <BoxWidget
      canShowLoadMore={canShowLoadMore}
      title={widgetTitle}
      filename={widgetSettings.imageFilename}
      getPicture={getImage}
      toViewModel={(backgroundImage) =>
        generateBoxLayoutViewModelFromImageWidgetModel({
          ...links,
          currentModel: { ...widgetSettings, backgroundImage },
        })
      }
    />
  );
};
