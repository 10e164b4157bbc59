import { useImperativeHandle, useRef, useState } from 'react';

import { useNotice } from 'App/Components/Overlays/ModalDialog/useNotice';
import { t } from 'App/I18n/i18n';
import { AppLinks } from 'App/Platform/AppLinks';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { getCdnHosts } from 'App/Store/Cdn/access';
import { getCdnData } from 'App/Store/Cdn/actions';
import { useAppStore } from 'App/Store/hooks';

import { getPopupScript } from '../OfflineScorm/popups';
import type { CoursePlayerProps } from '../shared/CoursePlayer';
import type { CdnCookies } from '../shared/pageRules';
import { PlayerFrame } from '../shared/PlayerFrame';
import { PlayerFailure } from '../shared/PlayerNotice';
import { PlayerURL, type PlayerURLHandle } from '../shared/PlayerURL';
import { useLinkedFiles } from '../shared/useLinkedFiles';
import { useOnOpen } from '../shared/useOnOpen';

/** Nothing when the platform's content servers ask for none. */
const useCdnCookies = () => {
  const store = useAppStore();
  const [cdnCookies, setCdnCookies] = useState<CdnCookies>();
  useOnOpen(() => {
    const { aliasDomain, originalDomain } = AppConfigReducerSelectors.getDomains(store.getState());
    const domains = { aliasDomain: aliasDomain ?? '', originalDomain: originalDomain ?? '' };
    store.dispatch(getCdnData({ onSuccess: (cookies) => setCdnCookies({ cookies, hosts: getCdnHosts(domains) }) }));
  });
  return cdnCookies;
};

/** Some content plays in an app of its own. */
const useOwnApp = (link: string | undefined, onClose: () => void) => {
  const showNotice = useNotice();
  const handOver = async (address: string) => {
    if (await AppLinks.canOpen(address)) {
      onClose();
      await AppLinks.open(address);
    } else
      showNotice({
        content: t('mobile.Unfortunate your request can’t  be satisfied'),
        button: t('standard.OK'),
        onRead: onClose,
      });
  };
  useOnOpen(() => {
    if (link) handOver(link).catch(() => undefined);
  });
};

/** SCORM, xAPI, AICC and Elucidat packages. The platform's own page plays them, and they report past the client. */
export const EmbeddableLoPlayer = ({ ref, item, embeddableLo, reload, ...chrome }: CoursePlayerProps) => {
  const page = useRef<PlayerURLHandle>(null);
  const [hasFailed, setHasFailed] = useState(false);
  const cdnCookies = useCdnCookies();
  const downloadFile = useLinkedFiles(item.courseId);
  useOwnApp(embeddableLo?.mobilePlayDeepLink ?? item.currentResourceItem?.metadata.deepLinkPlay, chrome.onClose);

  const url = hasFailed ? undefined : embeddableLo?.url;
  const isRunningScorm = item.type === 'scormorg' && url !== undefined;
  useImperativeHandle(ref, () => (isRunningScorm ? { unload: () => page.current?.unloadScorm() } : {}));

  return (
    <PlayerFrame {...chrome} ground="dark">
      {url ? (
        <PlayerURL
          ref={page}
          title={chrome.title}
          url={url}
          isCourseContent
          cdnCookies={cdnCookies}
          openExternalLinkOnBrowser
          injectedJavaScript={getPopupScript()}
          downloadFile={downloadFile}
          onUnreachable={() => setHasFailed(true)}
          onRefused={() => setHasFailed(true)}
        />
      ) : (
        <PlayerFailure onTryAgain={reload} />
      )}
    </PlayerFrame>
  );
};
