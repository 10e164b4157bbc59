import { useEffect } from 'react';

import { eventBus } from 'App/Navigation/EventBus';

/** Names the widget's page. A page that is out of view doesn't listen, so it is told again with every answer. */
export const usePageTitle = (uidPage: string, newTitle: string | undefined, dataKey: string) =>
  useEffect(() => {
    if (dataKey && newTitle) eventBus.emit(uidPage, { action: 'SET_PAGE_TITLE', newTitle });
  }, [uidPage, newTitle, dataKey]);
