import { CUSTOM_CATALOGS, GENERIC_CATALOG } from 'App/Utils/Constants/catalogs';

/** Which catalogue the learner sees: the one for everybody, or those that the platform assigned. */
export const toCatalogExistence = (
  raw: { extra_data?: { is_general_catalog?: boolean } | null } | null | undefined,
): string => (raw?.extra_data?.is_general_catalog === true ? GENERIC_CATALOG : CUSTOM_CATALOGS);
