import { generateBoxLayoutViewModelFromCustomContentBoxWidgetModel } from 'App/Pages/Layouts/contentModels';
import { useLinkContext } from 'App/Pages/Links/useLinkContext';
import { getBackgroundImage } from 'App/Store/ContentWidgets/actions';

import { BoxWidget } from '../shared/BoxWidget';
import type { WidgetProps } from '../shared/Widget.types';

/** Texts and a button, on a colour or a picture. */
export const CustomContentBoxWidget = (props: WidgetProps<'customcontentbox'>) => {
  const links = useLinkContext();
  return (
    <BoxWidget
      canShowLoadMore={props.canShowLoadMore}
      title={props.widgetTitle}
      filename={props.backgroundImage}
      getPicture={getBackgroundImage}
      toViewModel={(backgroundImage) =>
        generateBoxLayoutViewModelFromCustomContentBoxWidgetModel({
          ...links,
          currentModel: { ...props, backgroundImage },
        })
      }
    />
  );
};
