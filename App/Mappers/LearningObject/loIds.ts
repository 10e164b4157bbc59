/** Course trees name an object "12:3": the object's id and the chapter's. */
export const extractLoId = (id: string): string => id.split(':', 1)[0] ?? id;
export const extractScoId = (id: string): string | undefined =>
  id.includes(':') ? id.slice(id.indexOf(':') + 1) : undefined;
