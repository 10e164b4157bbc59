import { useEffect, useState } from 'react';

import * as CourseSessionsApi from 'App/Api/CourseSessionsApi';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { AppLinks } from 'App/Platform/AppLinks';
import { useLoad } from 'App/Requests/useLoad';
import { useRequest } from 'App/Requests/useRequest';
import { getWebinarTools } from 'App/Store/AppConfig/actions';
import type { AnyRequest } from 'App/Store/core/action';
import { platformCall } from 'App/Store/core/platformCall';
import { capitalize } from 'App/Utils/Basics/TextHelpers';
import * as InAppBrowserHelper from 'App/Utils/Device/InAppBrowserHelper';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { getStoreLink, mayHaveApp } from '../shared/storeLinks';
import { useEvent } from '../shared/useCourse';
import { type WebinarToolModel, WebinarToolView } from './WebinarToolView';

const joinWebinar = platformCall(CourseSessionsApi.joinWebinar);
const joinWebTool = platformCall(CourseSessionsApi.joinWebTool);

interface WebinarToolProps extends Pick<WebinarToolModel, 'toolName' | 'isKalturaTool' | 'loading'> {
  downloadUrl: string | undefined;
  askForAddress: (callbacks: ActionCallbacks<{ url: string }>) => AnyRequest;
}

const WebinarTool = ({ downloadUrl, askForAddress, ...model }: WebinarToolProps) => {
  const [ask, isJoining] = useRequest(askForAddress);
  const [retry, setRetry] = useState<{ run: () => void }>();

  // The system is not asked first whether it can: it denies every scheme that the build has not named.
  const open = model.isKalturaTool ? InAppBrowserHelper.open : AppLinks.open;
  /** A browser may open a window only within a press, so another try comes at once, with the address that is known. */
  const enter = (url: string) => {
    setRetry(undefined);
    open(url).catch(() => setRetry({ run: () => enter(url) }));
  };
  const join = () => {
    const onError = () => setRetry({ run: join });
    setRetry(undefined);
    ask({ onSuccess: ({ url }) => (url ? enter(url) : onError()), onError });
  };
  const download = () => {
    setRetry(undefined);
    if (downloadUrl) AppLinks.open(downloadUrl).catch(() => setRetry({ run: download }));
  };

  return (
    <WebinarToolView
      {...model}
      isJoining={isJoining}
      onOpenWebinarPress={join}
      onDownloadToolPress={downloadUrl ? download : undefined}
      onRetryPress={retry?.run}
    />
  );
};

/** The way into a webinar. Whoever opens it has looked for the tool's app already. */
export const WebinarToolScreen = ({ route }: ScreenProps<typeof Screen.WEBINAR_TOOL>) => {
  const { courseId, sessionId, sessionDate, downloadUrl } = route.params;
  return (
    <WebinarTool
      toolName={capitalize(sessionDate.webinarTool ?? '')}
      downloadUrl={downloadUrl}
      askForAddress={(callbacks) => joinWebinar({ courseId, sessionId, sessionDateId: sessionDate.day }, callbacks)}
    />
  );
};

/** The way into the web event of a classroom session. */
export const EventToolScreen = ({ route }: ScreenProps<typeof Screen.ILT_WEBINAR_TOOL>) => {
  const { event } = useEvent(route.params);
  const word = event?.webinarTool;
  const isKalturaTool = word?.startsWith('kaltura');
  const appToFind = mayHaveApp(word) && !isKalturaTool ? word : undefined;
  const [findApp, status] = useLoad(getWebinarTools);
  const [downloadUrl, setDownloadUrl] = useState<string>();
  useEffect(() => {
    if (appToFind) findApp(appToFind, { onSuccess: (links) => setDownloadUrl(getStoreLink(links)) });
  }, [appToFind, findApp]);

  return (
    <WebinarTool
      toolName={event?.tool ?? word ?? ''}
      isKalturaTool={isKalturaTool}
      loading={appToFind !== undefined && status === 'loading'}
      downloadUrl={downloadUrl}
      askForAddress={(callbacks) => joinWebTool({ eventId: route.params.eventId }, callbacks)}
    />
  );
};
