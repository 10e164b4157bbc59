/** The kinds of what stands at the end of a screen's bar. */
export const ToolbarActionType = {
  SIMPLE_ACTION: 'simpleAction',
  CUSTOM_ACTION: 'customAction',
  DOWNLOAD_ACTION: 'downloadAction',
  DOWNLOADED_ACTION: 'downloadedAction',
} as const;
