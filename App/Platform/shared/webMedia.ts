/** Pictures of other addresses can be shown, but only be read when those allow it. */
export const loadImage = (uri: string) =>
  new Promise<HTMLImageElement>((resolve, reject) => {
    const image = new Image();
    image.crossOrigin = 'anonymous';
    image.addEventListener('load', () => resolve(image));
    image.addEventListener('error', () => reject(new Error('The picture could not be loaded')));
    image.src = uri;
  });

/** A video that stands at `position` seconds, with its picture there. */
export const loadVideo = (uri: string, position = 0) =>
  new Promise<HTMLVideoElement>((resolve, reject) => {
    const video = document.createElement('video');
    video.crossOrigin = 'anonymous';
    video.muted = true;
    video.preload = 'auto';
    video.addEventListener('loadeddata', () => {
      if (position === 0) resolve(video);
      else video.currentTime = Math.min(position, video.duration);
    });
    video.addEventListener('seeked', () => resolve(video));
    video.addEventListener('error', () => reject(new Error('The video could not be loaded')));
    video.src = uri;
  });

export const createCanvas = (width: number, height: number) => {
  const canvas = document.createElement('canvas');
  canvas.width = Math.max(1, Math.round(width));
  canvas.height = Math.max(1, Math.round(height));
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The browser has no canvas to draw on');
  return { canvas, context };
};

export const toJpeg = (canvas: HTMLCanvasElement, quality: number) =>
  new Promise<{ uri: string; width: number; height: number }>((resolve, reject) => {
    canvas.toBlob(
      (blob) =>
        blob
          ? resolve({ uri: URL.createObjectURL(blob), width: canvas.width, height: canvas.height })
          : reject(new Error('The picture could not be written')),
      'image/jpeg',
      quality,
    );
  });
