export { AnimatedTextBlockView as animatedText } from './AnimatedTextBlockView';
