import { i18n } from 'App/I18n/i18n';

/** The gallery is a bundle of its own, which the client loads only to show it. */
export const loadGallery = async () => {
  i18n.config();
  return (await import('./GalleryRoot')).GalleryRoot;
};
