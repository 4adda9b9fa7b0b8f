export { HtmlListBlockView as htmlList } from './HtmlListBlockView';
