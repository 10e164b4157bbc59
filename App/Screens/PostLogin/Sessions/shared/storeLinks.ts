import type { WebinarTools } from 'App/Mappers/ConfigurationService/mappers';
import { DeviceInfo } from 'App/Platform/DeviceInfo';

/** "custom" is a company's own tool, of which no store knows. */
export const mayHaveApp = (webinarTool: string | undefined): webinarTool is string =>
  Boolean(webinarTool) && webinarTool !== 'custom';

export const getStoreLink = ({ androidUrl, appleUrl }: WebinarTools): string | undefined =>
  DeviceInfo.system === 'ios' ? appleUrl : androidUrl;
