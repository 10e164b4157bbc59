import { useEffect, useState } from 'react';

import { RemoteImage } from 'App/Components/Media/RemoteImage';
import { Pictures } from 'App/Platform/Pictures';
import type { PictureSize } from 'App/Platform/Pictures/types';

const LIMIT: PictureSize = { width: 260, height: 150 };

const fit = ({ width, height }: PictureSize): PictureSize => {
  const scale = Math.min(1, LIMIT.width / width, LIMIT.height / height);
  return { width: width * scale, height: height * scale };
};

/** The company's logo in its own size, or as large as there is room. */
export const PlatformLogo = ({ uri }: { uri: string }) => {
  const [size, setSize] = useState<PictureSize>();

  useEffect(() => {
    let isCurrent = true;
    void Pictures.getSize(uri)
      .then(fit, () => LIMIT)
      .then((fitted) => {
        if (isCurrent) setSize(fitted);
      });
    return () => {
      isCurrent = false;
    };
  }, [uri]);

  return size ? (
    <RemoteImage source={{ uri }} contentFit="contain" style={size} accessibilityLabel="image_logo" />
  ) : null;
};
