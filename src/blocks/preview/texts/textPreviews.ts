export { AnimatedTextBlockView as animatedText } from './AnimatedTextBlockView';
export { HtmlListBlockView as htmlList } from './HtmlListBlockView';
export { TextListBlockView as textList } from './TextListBlockView';
