/** The page is a bundle of its own, which the client loads only to show it. */
export const loadTechnicalPage = async () => (await import('./TechnicalPage')).TechnicalPage;
