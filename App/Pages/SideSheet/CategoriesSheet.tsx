import { CatalogsReducerSelectors } from 'App/Store/Catalogs/selectors';
import { useAppSelector } from 'App/Store/hooks';

import { CatalogCategories } from './CatalogCategories';
import { SheetFrame } from './SheetFrame';
import type { SheetProps } from './SideSheet.types';

export const CategoriesSheet = ({ params, onClose }: SheetProps<'NEW_WIDGET_CATALOG_CATEGORIES'>) => {
  const entry = useAppSelector((state) => CatalogsReducerSelectors.getCatalogsWidgetById(state, params.uidWidget));
  return (
    <SheetFrame title={params.title} onClose={onClose}>
      {entry && (
        <CatalogCategories
          categories={entry.categories}
          selected={params.categorySelected}
          getCategory={params.fetchCatalogCategories}
        />
      )}
    </SheetFrame>
  );
};
