export { AnimatedTextBlockView as animatedText } from './AnimatedTextBlockView';
export { TextListBlockView as textList } from './TextListBlockView';
