/*
 * Shows the four kinds of top app bar below each other: centered, small, medium and large. The
 * last three share one set of buttons, while the centered one has only the back button in common
 * with them.
 */
import { editorIcon } from '../../../../catalogues/icons/editorIcons';
import { IconButton } from '../../../../toolkit/controls/IconButton';
import { AppBar } from '../../../../toolkit/navigation/AppBar';
import { CollapsingAppBar } from '../../../../toolkit/navigation/CollapsingAppBar';
import { BarSamples } from '../../../../toolkit/samples/Samples';

/**
 * An element is just a description, so the same one can be used in several bars.
 */
const leading = <IconButton label="Back" icon={editorIcon('arrow_back')} />;
const buttons = {
  leading,
  actions: (
    <>
      <IconButton label="Attach" icon={editorIcon('attach_file')} />
      <IconButton label="Date" icon={editorIcon('event')} />
      <IconButton label="More" icon={editorIcon('more_vert')} />
    </>
  ),
};

/**
 * The collapsing bars sit in boxes of fixed height, 100 and 130 pixels, and whatever is taller
 * than its box is clipped.
 */
export const M3TopAppBars = () => (
  <BarSamples>
    <AppBar
      title="Center-aligned"
      isCentered
      leading={leading}
      actions={<IconButton label="Account" icon={editorIcon('account_circle_outlined')} iconSize={32} />}
    />
    <AppBar title="Small" {...buttons} />
    <div style={{ height: 100, overflow: 'clip' }}>
      <CollapsingAppBar isSample size="medium" title="Medium" {...buttons} />
    </div>
    <div style={{ height: 130, overflow: 'clip' }}>
      <CollapsingAppBar isSample size="large" title="Large" {...buttons} />
    </div>
  </BarSamples>
);
