import type { CatalogItemPage } from 'App/Mappers/Catalogs/records';

import type { CatalogScope } from './actions';

/** The platform has a call for each kind of content. */
export type CatalogContent =
  | { kind: 'preview'; catalogIds: string[] }
  | { kind: 'internal'; catalogIds: string[]; displayMode: CatalogItemPage['type'] }
  | { kind: 'virtual'; providerId: string }
  | { kind: 'general' }
  | { kind: 'nothing' };

interface Situation {
  hasCatalogsAssigned: boolean;
  isGeneralCatalogEnabled: boolean;
  /** By a filter, a search or a category. */
  isNarrowed: boolean;
}

const wholeCatalog = { catalogIds: [], displayMode: 'stream' as const, shouldShowAllCatalogs: true };

export const chooseContent = (scope: CatalogScope, situation: Situation): CatalogContent => {
  if (scope.type === 'see-all') {
    return scope.isVirtual
      ? { kind: 'virtual', providerId: scope.catalogId }
      : { kind: 'internal', catalogIds: [scope.catalogId], displayMode: 'grid' };
  }
  const { catalogIds, displayMode, shouldShowAllCatalogs } = scope.type === 'widget' ? scope : wholeCatalog;
  if (shouldShowAllCatalogs && !situation.hasCatalogsAssigned)
    return { kind: situation.isGeneralCatalogEnabled ? 'general' : 'nothing' };
  if (situation.isNarrowed) return { kind: 'internal', catalogIds, displayMode: 'grid' };
  return displayMode === 'stream' ? { kind: 'preview', catalogIds } : { kind: 'internal', catalogIds, displayMode };
};
