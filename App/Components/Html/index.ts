export { getHTMLLayoutProps } from './getHTMLLayoutProps';
export { HtmlView } from '../HtmlView';
export type { HtmlRendererProps } from '../HtmlView';
