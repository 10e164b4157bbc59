import { useEffect, useEffectEvent, useState } from 'react';

import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import type { ComposedPage } from 'App/Navigation/PageComposer';
import { useLoad } from 'App/Requests/useLoad';
import { useAppStore } from 'App/Store/hooks';
import { type LoadedPage, loadSinglePageInfo } from 'App/Store/Pages/actions';
import { getKnownPage } from 'App/Store/Pages/keptHomePage';
import { keepKnown } from 'App/Utils/Basics/keepKnown';
import { isNotThere } from 'App/Utils/Errors/ErrorHelpers';
import type { TaskFailure } from 'App/Utils/Errors/Failure';

import { type PlacedWidget, placeWidgets } from './PageWidget';

interface PageContent {
  widgets: readonly PlacedWidget[];
  /** Of a page of the platform; built-in pages have theirs from the start. */
  title?: string;
  enableContribute: boolean;
  enableAskTheExpert: boolean;
  /** The page is one outside address, which fills the screen. */
  isFullScreenWebView: boolean;
}

/** What stands in the widgets' place: the page is not there, or it could not be loaded. */
export type Problem = 'notFound' | 'failed';

const toContent = ({ data, pageSettings }: LoadedPage): PageContent => ({
  widgets: placeWidgets(data),
  ...pageSettings,
});

/**
 * The widgets of a page; those of a page of the platform have to be loaded first, and anew by `load`. The learner's home
 * page is drawn as it was last time, until the platform says otherwise.
 */
export const usePageContent = (page: ComposedPage) => {
  const { pageId } = page;
  const { showGenericErrorSnackbar } = useSnackbarContext();
  const [loadPage, status] = useLoad(loadSinglePageInfo);
  const [isMissing, setIsMissing] = useState(false);
  const store = useAppStore();
  const [known, setKnown] = useState(() => getKnownPage(store.getState(), pageId));
  const [content, setContent] = useState<PageContent>(() =>
    known
      ? toContent(known)
      : {
          widgets: pageId === undefined ? placeWidgets(page.widgets) : [],
          enableContribute: page.enableContribute === true,
          enableAskTheExpert: page.enableAskTheExpert === true,
          isFullScreenWebView: false,
        },
  );

  const onSuccess = (loaded: LoadedPage) => {
    setKnown(undefined);
    setIsMissing(loaded.data.length === 0);
    // A page that is loaded a second time gets new widgets, which load their content.
    if (keepKnown(known, loaded) !== known) setContent(toContent(loaded));
  };
  const onError = ({ code }: TaskFailure) => {
    setIsMissing(isNotThere(code));
    // Without widgets the page itself says so, above the button that a snackbar would cover.
    if (!isNotThere(code) && content.widgets.length > 0) showGenericErrorSnackbar();
  };
  const load = () => {
    if (pageId !== undefined) loadPage(pageId, { onSuccess, onError });
  };
  const loadFirst = useEffectEvent(load);
  useEffect(() => loadFirst(), []);

  // A page that was fine stays as it was when it can't be loaded again.
  const hasFailed = status === 'failed' && content.widgets.length === 0;
  const problem: Problem | undefined = isMissing ? 'notFound' : hasFailed ? 'failed' : undefined;
  return { content, problem, isLoadingPage: pageId !== undefined && status === 'loading', load };
};
