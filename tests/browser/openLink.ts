import type { Client } from './openClient';

/** What a page's address ends with when a link opens the client. */
export const toHash = (link: string) => `#link=${encodeURIComponent(link)}`;

/** A link such as "mivora://course/12" reaches the running client. */
export const openLink = ({ page }: Pick<Client, 'page'>, link: string) =>
  page.evaluate((hash) => {
    location.hash = hash;
  }, toHash(link));
