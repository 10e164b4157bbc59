import { useState } from 'react';

import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { sanitizedGoogleDriveLink } from 'App/Utils/Urls/UrlHelpers';

import type { AssetPlayerProps } from '../shared/AssetPlayer';
import { PlayerFrame } from '../shared/PlayerFrame';
import { PlayerFailure } from '../shared/PlayerNotice';
import { PlayerURL } from '../shared/PlayerURL';

/** A web page that somebody has shared. */
export const LinkPlayer = ({ item, title, onClose }: AssetPlayerProps) => {
  const uri = item.sources?.[0]?.uri;
  const [hasFailed, setHasFailed] = useState(false);
  const showsPage = !!uri && !hasFailed;
  return (
    <PlayerFrame
      title={title}
      onClose={onClose}
      ground="dark"
      toolbar={showsPage && !DeviceInfo.isTablet ? 'upright' : 'always'}
    >
      {showsPage ? (
        <PlayerURL title={title} url={sanitizedGoogleDriveLink(uri)} onUnreachable={() => setHasFailed(true)} />
      ) : (
        <PlayerFailure onTryAgain={hasFailed ? () => setHasFailed(false) : undefined} />
      )}
    </PlayerFrame>
  );
};
