export { getHTMLLayoutProps } from './getHTMLLayoutProps';
export { HtmlRendererProps } from './HtmlRendererProps';
