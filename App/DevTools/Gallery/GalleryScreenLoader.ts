/** The gallery is a bundle of its own, which the client loads only to show it. */
export const loadGallery = async () => (await import('./GalleryRoot')).GalleryRoot;
