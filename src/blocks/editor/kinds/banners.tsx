import { carouselSettings } from '../../../model/carouselSettings';
import { pictures } from '../children/childKinds';
import { BannerPresetChooser } from '../presets/BannerPresetChooser';
import { kindsOf } from './BlockKind';
import { blankChildren, verticalPadding } from './newContent';
import { sliderSettings } from './sliderSettings';
import { carouselSettingsRow } from './styleRows';

/** Sliders show each banner for seven seconds, because customers can't take it in within the default of one second. */
const newSliderSettings = () => carouselSettings.make({ autoplayDelay: 7000 });

export const bannerKinds = kindsOf(
  { group: 'Banner Layout', children: pictures },
  {
    bannerGrid: { initialValues: () => ({ children: blankChildren(4) }) },
    bannerList: { initialValues: () => ({ children: blankChildren(4) }) },
    bannerScroll: {
      initialValues: () => ({
        children: blankChildren(4),
        blockPadding: verticalPadding(),
        childWidth: 180,
        childHeight: 280,
        headerAlign: 'top_center',
      }),
    },
    bannerSlider: {
      initialValues: () => ({
        children: blankChildren(4),
        headerAlign: 'top_center',
        showTitle: false,
        childHeight: 200,
        mainAxisSpacing: 0,
        crossAxisSpacing: 0,
        blockSettings: newSliderSettings(),
      }),
      style: [carouselSettingsRow('Banner Style', newSliderSettings, sliderSettings)],
    },
    bannerPresets: { presets: () => <BannerPresetChooser /> },
  },
);
