import { startGallery } from './startGallery';

const PORT = 4100;

const { address } = await startGallery(Number(process.env.PORT) || PORT).catch(() => startGallery());
console.log(`\nOpen ${address}`);
