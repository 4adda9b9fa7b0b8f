import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { asInTheme } from '../../../editor_kit/color/asInTheme';
import type { Panel, PanelRow } from '../../../editor_kit/Panel';
import type { AppSettings } from '../../../model/appSettings';
import type { ProgressIndicatorSettings } from '../../../model/shopSettings';
import { changeWithUndo } from '../../../model/undo';
import { Button } from '../../../toolkit/controls/Button';
import { useToasts } from '../../../toolkit/overlays/useToasts';
import { AnimationGrid } from './AnimationGrid';
import { ChosenAnimation, motionOf } from './ChosenAnimation';

const usual = { size: 60, width: 4, primaryColor: null, secondaryColor: null };

function ResetButton({ settings }: { settings: ProgressIndicatorSettings }) {
  const toasts = useToasts();
  const reset = () =>
    toasts.offerUndo(
      'Size and colors are the usual ones again',
      changeWithUndo(() => Object.assign(settings, usual)),
    );
  return (
    <div style={{ padding: 8 }}>
      <Button kind="outlined" onPress={reset}>
        Reset
      </Button>
    </div>
  );
}

export const loadingRows: Panel<ProgressIndicatorSettings> = [
  { control: 'custom', draw: (settings) => <AnimationGrid settings={settings} /> },
  {
    control: 'group',
    label: 'Colors of the progress indicator',
    rows: [
      {
        control: 'color',
        field: 'primaryColor',
        label: 'Floating action button color',
        ...asInTheme(({ colors }) => colors.primary),
      },
      {
        control: 'color',
        field: 'secondaryColor',
        label: 'Floating action button icon color',
        ...asInTheme(({ colors }, settings: ProgressIndicatorSettings) =>
          motionOf(settings) === 'default' ? colors.surfaceVariant : colors.tertiary,
        ),
      },
    ],
  },
  { control: 'slider', field: 'size', label: 'Size', min: 30, max: 150, step: 0.1 },
  { control: 'slider', field: 'width', label: 'Width', min: 1, max: 10, step: 0.1 },
  { control: 'custom', draw: (settings) => <ResetButton settings={settings} /> },
];

export const loadingRow: PanelRow<AppSettings> = {
  control: 'page',
  label: 'Progress Indicator',
  icon: editorIcon('sync'),
  value: () => 'What the app shows while it loads',
  field: 'progressIndicator',
  rows: loadingRows,
  preview: ({ progressIndicator }) => <ChosenAnimation settings={progressIndicator} />,
};
