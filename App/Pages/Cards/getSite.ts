/** The site that an article stands on, without "www."; empty for links of other kinds. */
export const getSite = (uri = ''): string => /^https?:\/\/(?:www\.)?([^/]*)/i.exec(uri)?.[1] ?? '';
