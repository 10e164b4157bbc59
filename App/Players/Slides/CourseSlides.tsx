import { useMemo } from 'react';

import { LOStatus } from 'App/Mappers/Course/statuses';
import { toStoredUri } from 'App/Offline/Database/DbMappers';

import type { CoursePlayerProps } from '../shared/CoursePlayer';
import { getBookmark } from '../shared/mediaRules';
import { useFreshAddresses } from '../shared/useFreshAddresses';
import { AuthoringPlayer } from './AuthoringPlayer';

/** A course's deck, from the platform or from the device. Its last page completes it. */
export const CourseSlides = ({
  item,
  launchParams,
  trackLo,
  onTrackDB,
  title,
  onClose,
  headerActions,
}: CoursePlayerProps) => {
  const stored = item.currentResourceItem?.metadata;
  const sources = useMemo(
    () => (stored ? stored.slides?.map(({ uri }) => ({ uri: toStoredUri(uri) })) : launchParams?.slides) ?? [],
    [stored, launchParams],
  );
  const report = (bookmark: number) => {
    const status = bookmark + 1 === sources.length ? LOStatus.COMPLETED : LOStatus.IN_PROGRESS;
    onTrackDB({ trackStatus: status, bookmark });
    trackLo({ status, payload: { track: { bookmark } } });
  };
  return (
    <AuthoringPlayer
      title={title}
      onClose={onClose}
      headerActions={headerActions}
      sources={sources}
      bookmark={getBookmark(item, launchParams)}
      barsFollowDevice={item.type !== 'authoring'}
      onPage={report}
      prepareTry={useFreshAddresses(item)}
    />
  );
};
