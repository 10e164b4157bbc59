import { createElement, memo } from 'react';
import type { ComponentType } from 'react';

import type { WidgetDescriptor } from 'App/Navigation/WidgetInputs';
import { generateUUID } from 'App/Utils/Basics/TextHelpers';
import { widgetRegistry } from 'App/Widgets/registry';
import type { WidgetPlace } from 'App/Widgets/shared/Widget.types';

import { WidgetBoundary } from './WidgetBoundary';

/** A widget that has its place on a page. */
export interface PlacedWidget {
  uidWidget: string;
  descriptor: WidgetDescriptor;
  /** Other widgets stand beside it. */
  canShowLoadMore: boolean;
}

export const placeWidgets = (descriptors: readonly WidgetDescriptor[]): PlacedWidget[] =>
  descriptors.map((descriptor) => ({
    uidWidget: generateUUID(),
    descriptor,
    canShowLoadMore: descriptors.length !== 1,
  }));

type PageWidgetProps = Pick<WidgetPlace, 'navigation' | 'route' | 'uidPage'> & { widget: PlacedWidget };

/** Drawn once for each place: what happens on the page around it doesn't draw it again. */
export const PageWidget = memo(({ widget: { uidWidget, descriptor, canShowLoadMore }, ...place }: PageWidgetProps) => {
  // The registry has checked that each component takes the inputs of its type.
  const Widget = widgetRegistry[descriptor.type]() as ComponentType<WidgetPlace>;
  return (
    <WidgetBoundary title={descriptor.props.widgetTitle}>
      {createElement(Widget, { ...place, ...descriptor.props, canShowLoadMore, uidWidget })}
    </WidgetBoundary>
  );
});
PageWidget.displayName = 'PageWidget';
