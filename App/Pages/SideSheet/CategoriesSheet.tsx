import { useEffect, useEffectEvent } from 'react';

import { LoadState } from 'App/Components/Feedback/LoadState';
import { CatalogsReducerSelectors } from 'App/Store/Catalogs/selectors';
import { useAppSelector } from 'App/Store/hooks';

import { CatalogCategories } from './CatalogCategories';
import { SheetFrame } from './SheetFrame';
import type { SheetProps } from './SideSheet.types';

export const CategoriesSheet = ({ params, onClose }: SheetProps<'WIDGET_CATALOG_CATEGORIES'>) => {
  const { title, uidWidget, categorySelected, fetchCatalogCategories } = params;
  const categories = useAppSelector((state) => CatalogsReducerSelectors.getCategories(state, uidWidget));
  const status = useAppSelector((state) => CatalogsReducerSelectors.getCategoriesStatus(state, uidWidget));
  const load = () => fetchCatalogCategories(categories && categorySelected, false);
  const onOpen = useEffectEvent(load);
  useEffect(() => onOpen(), []);
  return (
    <SheetFrame title={title} onClose={onClose}>
      <LoadState status={status} isEmpty={!categories} onTryAgain={load}>
        <CatalogCategories
          categories={categories}
          selected={categorySelected}
          onChoose={(categoryId) => fetchCatalogCategories(categoryId, true)}
        />
      </LoadState>
    </SheetFrame>
  );
};
