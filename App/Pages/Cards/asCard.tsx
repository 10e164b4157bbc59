import type { ComponentType } from 'react';

import { steady } from 'App/Components/shared/steady';
import { isDeepEqual } from 'App/Utils/Basics/isDeepEqual';

import type { CardData } from './CardData.types';
import type { CardItem } from './CardItem.types';
import type { VariantProps } from './variant';

interface CardProps {
  data: CardData;
  width: number;
  onPressCard?: ((item: CardItem) => void) | undefined;
}

/** Widgets make new records with each answer, so a card is compared by its whole content, handlers aside. */
export const asCard = (Variant: ComponentType<VariantProps>) => {
  const Drawn = steady(
    ({ data, width, onPress, onAction }: Omit<VariantProps, 'item'> & { onAction: () => void }) => {
      const steadyData = data.cardAction ? { ...data, cardAction: { ...data.cardAction, onPress: onAction } } : data;
      return <Variant data={steadyData} item={data.extraData} width={width} onPress={onPress} />;
    },
    (one, other) => isDeepEqual(one, other, () => true),
  );
  return ({ data, width, onPressCard }: CardProps) => (
    <Drawn
      data={data}
      width={width}
      onPress={() => onPressCard?.(data.extraData)}
      onAction={() => data.cardAction?.onPress()}
    />
  );
};
