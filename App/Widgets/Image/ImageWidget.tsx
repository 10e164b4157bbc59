import { generateBoxLayoutViewModelFromImageWidgetModel } from 'App/Pages/Layouts/contentModels';
import { useLinkContext } from 'App/Pages/Links/useLinkContext';
import { getImage } from 'App/Store/ContentWidgets/actions';

import { BoxWidget } from '../shared/BoxWidget';
import type { WidgetProps } from '../shared/Widget.types';

/** A picture in its own proportions, which may bear a title and lead somewhere. */
export const ImageWidget = (props: WidgetProps<'image'>) => {
  const links = useLinkContext();
  return (
    <BoxWidget
      canShowLoadMore={props.canShowLoadMore}
      title={props.widgetTitle}
      filename={props.imageFilename}
      getPicture={getImage}
      toViewModel={(backgroundImage) =>
        generateBoxLayoutViewModelFromImageWidgetModel({
          ...links,
          currentModel: { ...props, backgroundImage },
        })
      }
    />
  );
};
