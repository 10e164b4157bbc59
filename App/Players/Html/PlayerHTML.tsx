import { useState } from 'react';

import { useNotice } from 'App/Components/Overlays/ModalDialog/useNotice';
import { t } from 'App/I18n/i18n';
import { LOStatus } from 'App/Mappers/Course/statuses';
import { NavigationHelper } from 'App/Pages/Links/NavigationHelper';
import { useLinkContext } from 'App/Pages/Links/useLinkContext';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { useLoad } from 'App/Requests/useLoad';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppStore } from 'App/Store/hooks';
import { getHtml } from 'App/Store/LearningObject/actions';
import { LOReducerSelectors } from 'App/Store/LearningObject/selectors';
import { onOpenInternalLinkFromWebView } from 'App/Utils/Urls/WebViewLinks';

import type { CoursePlayerProps } from '../shared/CoursePlayer';
import { PlayerFrame } from '../shared/PlayerFrame';
import { PlayerFailure, PlayerLoading } from '../shared/PlayerNotice';
import { PlayerURL } from '../shared/PlayerURL';
import { useLinkedFiles } from '../shared/useLinkedFiles';
import { useOnOpen } from '../shared/useOnOpen';

interface PageProps {
  title: string;
  courseId: string;
}

/** Keeps the markup that it was mounted with: a link may lead to another course, whose player uses the same slice. */
const Page = ({ title, courseId }: PageProps) => {
  const store = useAppStore();
  const [html = ''] = useState(() => LOReducerSelectors.getHtml(store.getState()));
  const links = useLinkContext();
  const downloadFile = useLinkedFiles(courseId);
  const showNotice = useNotice();

  useOnOpen(() => {
    const isCutOff = links.offlineMode && !AppConfigReducerSelectors.isConnectionAvailable(store.getState());
    if (!isCutOff || !html.includes('<iframe')) return;
    showNotice({
      title: '',
      content: t(
        'mobile.Some of the training material you downloaded cannot be displayed on this page, Please switch your app to online mode to correctly display the content',
      ),
      button: t('app5813.Ok,Got it'),
    });
  });

  const openInApp = (destinationUrl: string) =>
    void NavigationHelper.openInternalOrExternalLink({ ...links, destinationUrl, openInANewTabWindow: true });
  const needsDoctype = html === '' || (links.offlineMode && DeviceInfo.system === 'ios');
  return (
    <PlayerURL
      title={title}
      html={needsDoctype ? `<!DOCTYPE html>${html}` : html}
      baseUrl={links.aliasDomain}
      openExternalLinkOnBrowser
      downloadFile={downloadFile}
      shouldLoad={(url) =>
        onOpenInternalLinkFromWebView({ request: { url }, aliasDomain: links.aliasDomain, callback: openInApp })
      }
    />
  );
};

/** A page written in the platform's editor. Opening it completes it. */
export const PlayerHTML = ({ item: { id, courseId }, onTrackDB, ...chrome }: CoursePlayerProps) => {
  const [load, status] = useLoad(getHtml);
  useOnOpen(() => {
    onTrackDB({ trackStatus: LOStatus.COMPLETED });
    load(courseId, id);
  });
  return (
    <PlayerFrame {...chrome}>
      {status === 'loading' && <PlayerLoading />}
      {status === 'failed' && <PlayerFailure onTryAgain={() => load(courseId, id)} />}
      {status === 'ready' && <Page title={chrome.title} courseId={courseId} />}
    </PlayerFrame>
  );
};
