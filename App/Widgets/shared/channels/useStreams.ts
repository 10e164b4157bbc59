import { useMemo } from 'react';

import { useSteady } from 'App/Components/hooks/useSteady';
import type { Channel, ChannelItem } from 'App/Mappers/Channels/records';
import type { CardData } from 'App/Pages/Cards/CardData.types';
import type { StreamData } from 'App/Pages/Layouts/LayoutModels.types';
import { ITEMS_FOR_CHANNEL } from 'App/Utils/Constants/sizes';

/** A row for each channel. */
export const useStreams = (
  channels: readonly Channel[],
  toCard: (item: ChannelItem) => CardData,
  seeAll: (channel: Channel) => void,
): StreamData[] => {
  const onSeeAll = useSteady(seeAll);
  return useMemo(
    () =>
      channels.map((channel) => ({
        id: channel.id,
        header: { title: channel.name, subTitle: channel.description },
        // "See all" takes the place of the last one.
        cards: channel.subItems.slice(0, ITEMS_FOR_CHANNEL + 1).map(toCard),
        onPressSeeAll: () => onSeeAll(channel),
      })),
    [channels, toCard, onSeeAll],
  );
};
