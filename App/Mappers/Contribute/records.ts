/** The preview of a link. */
export interface OpenGraphTag {
  title: string;
  description: string;
  image?: string;
}
