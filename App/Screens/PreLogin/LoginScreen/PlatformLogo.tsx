import { useEffect, useState } from 'react';

import { RemoteImage } from 'App/Components/Media/RemoteImage';
import { Pictures } from 'App/Platform/Pictures';
import { getScaledDimensions } from 'App/Platform/Pictures/getScaledDimensions';
import type { PictureSize } from 'App/Platform/Pictures/types';

const LIMIT: PictureSize = { width: 260, height: 150 };

/** The company's logo in its own size, or as large as there is room. */
export const PlatformLogo = ({ uri }: { uri: string }) => {
  const [size, setSize] = useState<PictureSize>();

  useEffect(() => {
    let isCurrent = true;
    void Pictures.getSize(uri)
      .catch(() => LIMIT)
      .then((own) => {
        if (isCurrent) setSize(getScaledDimensions(own, LIMIT.width, LIMIT.height));
      });
    return () => {
      isCurrent = false;
    };
  }, [uri]);

  return size ? <RemoteImage source={{ uri }} contentFit="contain" style={size} testID="image_logo" /> : null;
};
