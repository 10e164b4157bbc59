import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector } from 'App/Store/hooks';

const DEFAULT_MAX = 4;

/** How many choices of a group show before the button for the rest. */
export const useMaxFilterOption = () =>
  useAppSelector((state) => AppConfigReducerSelectors.getBootstrap(state)?.settings.customSettings.maxFilterOption) ||
  DEFAULT_MAX;
