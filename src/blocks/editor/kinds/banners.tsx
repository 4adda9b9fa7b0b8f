import { carouselSettings } from '../../../model/carouselSettings';
import { pictures } from '../children/childKinds';
import { BannerPresetChooser } from '../presets/BannerPresetChooser';
import { SliderSettingsEditor } from '../SliderSettingsEditor';
import { kindsOf } from './BlockKind';
import { blankChildren, roomAboveAndBelow } from './newContent';
import { movementRow } from './styleRows';

/** Sliders show each banner for seven seconds, because customers can't take it in within the default of one second. */
const newSliderSettings = () => carouselSettings.make({ autoplayDelay: 7000 });

export const bannerKinds = kindsOf(
  { group: 'Banner Layout', children: pictures },
  {
    bannerGrid: { fresh: () => ({ children: blankChildren(4) }) },
    bannerList: { fresh: () => ({ children: blankChildren(4) }) },
    bannerScroll: {
      fresh: () => ({
        children: blankChildren(4),
        blockPadding: roomAboveAndBelow(),
        childWidth: 180,
        childHeight: 280,
        headerAlign: 'top_center',
      }),
    },
    bannerSlider: {
      fresh: () => ({
        children: blankChildren(4),
        headerAlign: 'top_center',
        showTitle: false,
        childHeight: 200,
        mainAxisSpacing: 0,
        crossAxisSpacing: 0,
        blockSettings: newSliderSettings(),
      }),
      style: [
        movementRow('Banner Style', newSliderSettings, (block, { open }) =>
          open(<SliderSettingsEditor block={block} />),
        ),
      ],
    },
    bannerPresets: { presets: () => <BannerPresetChooser /> },
  },
);
