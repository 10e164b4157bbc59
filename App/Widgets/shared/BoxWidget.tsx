import { useEffect, useEffectEvent, useState } from 'react';

import { RECOVERY } from 'App/Navigation/EventBus';
import { BoxLayout } from 'App/Pages/Layouts/BoxLayout';
import type { BoxLayoutModel } from 'App/Pages/Layouts/LayoutModels.types';
import { useLoad } from 'App/Requests/useLoad';
import type { getBackgroundImage, getImage } from 'App/Store/ContentWidgets/actions';

import { useWidgetEvents } from './useWidgetEvents';
import type { WidgetPlace } from './Widget.types';
import { WidgetFrame } from './WidgetFrame';
import { WidgetState } from './WidgetState';

interface BoxWidgetProps extends Pick<WidgetPlace, 'canShowLoadMore'> {
  title: string | undefined;
  /** Of the uploaded picture, if there is one. */
  filename: string | number | undefined;
  getPicture: (...args: Parameters<typeof getImage>) => ReturnType<typeof getImage | typeof getBackgroundImage>;
  toViewModel: (imageUrl: string | undefined) => BoxLayoutModel;
}

/** A box that asks for the address of its picture when it appears. */
export const BoxWidget = ({ canShowLoadMore, title, filename, getPicture, toViewModel }: BoxWidgetProps) => {
  const [loadPicture, status] = useLoad(getPicture);
  const [imageUrl, setImageUrl] = useState<string>();
  const load = () => {
    if (filename) loadPicture(String(filename), { onSuccess: setImageUrl });
  };
  const loadFirst = useEffectEvent(load);
  useEffect(() => loadFirst(), []);
  useWidgetEvents(RECOVERY, {
    onRefresh: () => {
      if (status === 'failed') load();
    },
  });

  const viewModel = toViewModel(imageUrl);
  const needsPicture = Boolean(filename) && !imageUrl && !viewModel.background.color;
  return (
    <WidgetFrame title={title}>
      <WidgetState source={{ status, isAlone: !canShowLoadMore, tryAgain: load }} isEmpty={needsPicture}>
        <BoxLayout viewModel={viewModel} />
      </WidgetState>
    </WidgetFrame>
  );
};
