import { type Ref, useState } from 'react';

import { t } from 'App/I18n/i18n';
import { LOStatus } from 'App/Mappers/Course/statuses';
import { extractLoId } from 'App/Mappers/LearningObject/loIds';
import type { LoItem } from 'App/Mappers/LearningObject/records';
import { FILE_TYPE_TO_DOWNLOAD } from 'App/Utils/Constants/content';
import { openExternalLink, ShareHelper } from 'App/Utils/Device/SharingHelpers';
import { toHarmlessUrl } from 'App/Utils/Urls/foreignLinks';

import type { CoursePlayerProps } from '../shared/CoursePlayer';
import { PlayerURL, type PlayerURLHandle, type PlayerURLProps } from '../shared/PlayerURL';
import { useLinkedFiles } from '../shared/useLinkedFiles';
import { createChapterSession } from './chapterSession';
import { type LauncherOrder, readRequest } from './messages';
import { findPackageFile } from './packageFiles';
import type { Launch } from './usePackage';

interface ScormOfflineViewProps extends Pick<CoursePlayerProps, 'onTrackDB' | 'title'> {
  ref: Ref<PlayerURLHandle>;
  item: LoItem;
  launch: Launch;
  /** The chapter's Finish has been stored. */
  onFinish: (isCompleted: boolean) => void;
  onFailure: () => void;
}

/** The package's own documents open from the device; every other address goes to `openElsewhere`. */
const openLink = async ({ folderUri, folderUrl }: Launch, url: string, openElsewhere: (url: string) => void) => {
  const file = url.startsWith(folderUrl) ? await findPackageFile(folderUri, url.slice(folderUrl.length)) : undefined;
  const isDocument = file && FILE_TYPE_TO_DOWNLOAD.includes(file.path.split('.').at(-1)?.toLowerCase() ?? '');
  if (isDocument) await ShareHelper.openFile(`${folderUri}/${file.path}`);
  else openElsewhere(url);
};

const openInSystem = (url: string) => {
  const harmless = toHarmlessUrl(url);
  if (harmless) void openExternalLink(harmless);
};

/** One chapter in its launcher. */
export const ScormOfflineView = ({
  ref,
  item,
  title,
  launch,
  onTrackDB,
  onFinish,
  onFailure,
}: ScormOfflineViewProps) => {
  const [session] = useState(() => createChapterSession(launch.chapter, extractLoId(item.id)));
  const downloadFile = useLinkedFiles(item.courseId);

  const receive: PlayerURLProps['onMessage'] = (text, reply) => {
    const message = readRequest(text, launch.chapter.scoId);
    if (message?.request === 'LoadRemoteSco')
      return reply({
        type: 'LAUNCH',
        launchUrl: launch.pageUrl,
        title,
        closeLabel: t('standard.Close'),
        cmi: session.start(),
      } satisfies LauncherOrder);
    const report = message && session.toReport(message.request, message.cmi);
    if (!report) return;
    onTrackDB(report, {
      onSuccess() {
        if (message.request === 'Finish') onFinish(report.trackStatus === LOStatus.COMPLETED);
      },
      onError: () => session.takeBack(report),
    });
  };

  return (
    <PlayerURL
      ref={ref}
      title={title}
      url={launch.launcherUrl}
      isCourseContent
      onMessage={receive}
      onNewWindow={(url) => openLink(launch, url, openInSystem)}
      downloadFile={(url) => void openLink(launch, url, downloadFile)}
      onUnreachable={onFailure}
      onRefused={onFailure}
    />
  );
};
