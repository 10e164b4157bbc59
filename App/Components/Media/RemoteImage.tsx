import { Image } from 'expo-image';
import type { ImageContentFit } from 'expo-image';
import { useEffect, useState } from 'react';
import type { ImageStyle, StyleProp } from 'react-native';

import { useViewableUri } from 'App/Platform/Files/useViewableUri';

import { useStillness } from './useStillness';

export interface PictureSource {
  uri?: string;
  /** Shown until the address has loaded, and for good when it can't be. */
  fallback?: number | string;
}

interface RemoteImageProps {
  source: PictureSource;
  /** As a ground for something else. */
  blurRadius?: number;
  /** How often an address is tried again. */
  retries?: number;
  contentFit?: ImageContentFit;
  style?: StyleProp<ImageStyle>;
  testID?: string;
  /** For a picture that tells something by itself; screen readers pass by all others. */
  accessibilityLabel?: string;
  /** The picture has come; `size` is its own. */
  onLoad?: (size: { width: number; height: number }) => void;
  onLoadEnd?: () => void;
  /** Nothing could be loaded. */
  onFail?: () => void;
}

const RETRY_DELAY = 400;

interface Progress {
  /** Place in the list of addresses. */
  place: number;
  attempt: number;
}

const start: Progress = { place: 0, attempt: 0 };

/** A picture that is tried again after a failure, first its address, then its fallback. */
export const RemoteImage = ({
  source,
  blurRadius,
  retries = 3,
  contentFit = 'cover',
  style,
  testID,
  accessibilityLabel,
  onLoad,
  onLoadEnd,
  onFail,
}: RemoteImageProps) => {
  const { fallback } = source;
  const uri = useViewableUri(source.uri);
  const isStill = useStillness();
  const [{ place, attempt }, setProgress] = useState(start);
  const [retryAt, setRetryAt] = useState<Progress>();
  const key = `${uri ?? ''} ${fallback ?? ''}`;
  const [shownKey, setShownKey] = useState(key);
  if (shownKey !== key) {
    setShownKey(key);
    setProgress(start);
    setRetryAt(undefined);
  }

  useEffect(() => {
    if (!retryAt) return undefined;
    const timer = setTimeout(() => {
      setProgress(retryAt);
      setRetryAt(undefined);
    }, RETRY_DELAY * retryAt.attempt);
    return () => clearTimeout(timer);
  }, [retryAt]);

  const addresses = [uri, fallback].filter((address) => address !== undefined && address !== '');
  const address = addresses[place];
  const onError = () => {
    if (attempt < retries) {
      setRetryAt({ place, attempt: attempt + 1 });
      return;
    }
    if (place + 1 < addresses.length) setProgress({ place: place + 1, attempt: 0 });
    else {
      onFail?.();
      onLoadEnd?.();
    }
  };

  if (address === undefined || !isStill) return null;
  return (
    <Image
      key={`${place}-${attempt}`}
      source={typeof address === 'string' ? { uri: address } : address}
      placeholder={fallback}
      // What stands in is made to fill its place.
      placeholderContentFit="cover"
      contentFit={address === fallback ? 'cover' : contentFit}
      blurRadius={blurRadius}
      transition={150}
      recyclingKey={key}
      testID={testID}
      accessible={!!accessibilityLabel}
      accessibilityLabel={accessibilityLabel ?? ''}
      onLoad={(event) => {
        onLoad?.(event.source);
        onLoadEnd?.();
      }}
      onError={onError}
      style={style}
    />
  );
};
