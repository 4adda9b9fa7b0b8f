import { observer } from 'mobx-react-lite';
import type { CarouselSettings } from '../../../model/carouselSettings';
import type { MarksLook } from '../../../toolkit/layouts/CarouselMarks';
import type { BlockPreviewProps } from '../PreviewFamily';
import { BlockSlider, SlideCard } from '../sliders/BlockSlider';
import { BannerPicture } from './BannerPicture';

const around = (margin: number) => ({ left: margin, top: margin, right: margin, bottom: margin });

/** The look of the marks below a slider's pages, by pagination style. */
const paginations: Record<string, MarksLook> = {
  STYLE1: {},
  STYLE2: {
    kind: 'dots',
    margin: around(0),
    barHeight: 24,
    barColor: 'var(--surface)',
    otherSize: 8,
    otherColor: 'light-dark(rgb(0 0 0 / 12%), rgb(255 255 255 / 10%))',
  },
  STYLE3: { kind: 'dots', margin: around(4), barHeight: 50, otherSize: 6 },
};

const marksOf = (settings: CarouselSettings): MarksLook => {
  const { pagination, swiperPagination, alignment, swiperLayout, indicatorLayout } = settings;
  return {
    kind: swiperPagination,
    alignment,
    // In layouts whose pages overlap, the shop's app has plain dots.
    indicator: swiperLayout === 'DEFAULT' ? indicatorLayout : 'NONE',
    ...paginations[pagination],
  };
};

export const BannerSlider = observer(function BannerSlider({ block }: BlockPreviewProps) {
  const settings = block.blockSettings;
  return (
    <BlockSlider
      block={block}
      items={block.children}
      layout={settings.swiperLayout}
      viewportFraction={settings.viewportFraction}
      fade={settings.fade}
      autoplayDelay={settings.autoplay ? settings.autoplayDelay : null}
      hasArrows={settings.control}
      marks={marksOf(settings)}
    >
      {(banner) => (
        <SlideCard block={block} item={banner}>
          <BannerPicture banner={banner} placeholderColor="light-dark(rgb(0 0 0 / 12%), rgb(255 255 255 / 12%))" />
        </SlideCard>
      )}
    </BlockSlider>
  );
});
