import { color, integer, list, memberOf, number, onlyIfTrue, onUnlessFalse, orBlank, text } from './fields';
import { type RecordOf, record } from './record';
import { typeWords } from './typeWords';

const pageIndicator = memberOf(typeWords.pageIndicator, ['WARM', 'SCALE', 'SLIDE', 'COLOR', 'DROP', 'NONE'], 'NONE');

/** How a slider moves and looks. Animated texts keep their settings here, too. */
export const carouselSettings = record('CarouselSettings', {
  viewportFraction: orBlank(number(1)),
  fade: orBlank(number(1)),
  autoplayDelay: orBlank(integer(1000)),
  indicatorLayout: orBlank(pageIndicator),
  control: onlyIfTrue,
  loop: onUnlessFalse,
  autoplay: onUnlessFalse,
  alignment: memberOf(typeWords.alignment, ['bottomCenter', 'bottomRight', 'bottomLeft']),
  swiperPagination: memberOf(typeWords.carouselPagination, ['dots', 'fraction']),
  swiperLayout: memberOf(typeWords.carouselLayout, ['DEFAULT', 'STACK', 'TINDER', 'CUSTOM']),
  pagination: text('STYLE1'),
  type: text('FadeAnimatedText'),
  speed: orBlank(integer(2000)),
  totalRepeatCount: orBlank(integer(4)),
  displayFullTextOnTap: onUnlessFalse,
  stopPauseOnTap: onUnlessFalse,
  repeatForever: onUnlessFalse,
  colorizeColors: list(color(0), () => [0xff9c27b0, 0xff2196f3, 0xffffeb3b, 0xfff44336]),
});
export interface CarouselSettings extends RecordOf<typeof carouselSettings> {}
