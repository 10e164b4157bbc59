import { memo } from 'react';
import type { ComponentType } from 'react';

import { useSteady } from 'App/Components/hooks/useSteady';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { isDeepEqual } from 'App/Utils/Basics/isDeepEqual';

import type { CardData } from './CardData.types';
import type { CardItem } from './CardItem.types';
import type { VariantProps } from './variant';

export interface CardProps {
  data: CardData;
  width: number;
  onPressCard?: ((item: CardItem) => void) | undefined;
}

interface DrawnProps extends Omit<VariantProps, 'item'> {
  onAction: () => void;
  /** Of the colours that the card was drawn in. */
  revision: number;
}

const isSameCard = (before: DrawnProps, after: DrawnProps) =>
  before.width === after.width &&
  before.revision === after.revision &&
  isDeepEqual(before.data, after.data, () => true);

/**
 * Draws a card again only when something that it shows has changed. Widgets make new records and new handlers with each
 * answer and often with each drawing: a press always reaches the newest.
 */
export const steadyCard = (Variant: ComponentType<VariantProps>) => {
  const Drawn = memo(({ data, width, onPress, onAction }: DrawnProps) => {
    const steadyData = data.cardAction ? { ...data, cardAction: { ...data.cardAction, onPress: onAction } } : data;
    return <Variant data={steadyData} item={data.extraData} width={width} onPress={onPress} />;
  }, isSameCard);

  return ({ data, width, onPressCard }: CardProps) => {
    const onPress = useSteady(() => onPressCard?.(data.extraData));
    const onAction = useSteady(() => data.cardAction?.onPress());
    return <Drawn data={data} width={width} revision={ColorsHelper.revision} onPress={onPress} onAction={onAction} />;
  };
};
