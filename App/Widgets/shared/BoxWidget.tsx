import { useEffect, useEffectEvent, useState } from 'react';

import { LoadState } from 'App/Components/Feedback/LoadState';
import { BoxLayout } from 'App/Pages/Layouts/BoxLayout';
import type { BoxLayoutModel } from 'App/Pages/Layouts/LayoutModels.types';
import { useLoad } from 'App/Requests/useLoad';
import type { getBackgroundImage, getImage } from 'App/Store/ContentWidgets/actions';

import { WidgetFrame } from './WidgetFrame';

interface BoxWidgetProps {
  title: string | undefined;
  /** Of the uploaded picture, if there is one. */
  filename: string | number | undefined;
  getPicture: (...args: Parameters<typeof getImage>) => ReturnType<typeof getImage | typeof getBackgroundImage>;
  toViewModel: (imageUrl: string | undefined) => BoxLayoutModel;
}

/** A box that asks for the address of its picture when it appears. */
export const BoxWidget = ({ title, filename, getPicture, toViewModel }: BoxWidgetProps) => {
  const [loadPicture, status] = useLoad(getPicture);
  const [imageUrl, setImageUrl] = useState<string>();
  const load = () => {
    if (filename) loadPicture(String(filename), { onSuccess: setImageUrl });
  };
  const loadFirst = useEffectEvent(load);
  useEffect(() => loadFirst(), []);

  const viewModel = toViewModel(imageUrl);
  const needsPicture = Boolean(filename) && !imageUrl && !viewModel.background.color;
  return (
    <WidgetFrame title={title}>
      <LoadState isInline status={status} isEmpty={needsPicture} onTryAgain={load}>
        <BoxLayout viewModel={viewModel} />
      </LoadState>
    </WidgetFrame>
  );
};
