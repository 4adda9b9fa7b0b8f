import {
  ElevatedButtonShowcase,
  FilledButtonShowcase,
  FilledTonalButtonShowcase,
  OutlinedButtonShowcase,
  TextButtonShowcase,
} from '../../samples/buttons/ButtonShowcases';
import { FloatingActionButtonShowcase } from '../../samples/buttons/FloatingActionButtonShowcase';
import { IconButtonShowcase } from '../../samples/buttons/IconButtonShowcase';
import { IconToggleButtonsShowcase } from '../../samples/buttons/IconToggleButtonsShowcase';
import { SegmentedButtonShowcase } from '../../samples/buttons/SegmentedButtonShowcase';
import { ToggleButtonsShowcase } from '../../samples/buttons/ToggleButtonsShowcase';
import { TooltipShowcase } from '../../samples/overlays/TooltipShowcase';

export default function Buttons() {
  return (
    <div style={{ display: 'grid', gap: 12 }}>
      <ElevatedButtonShowcase />
      <FilledButtonShowcase />
      <FilledTonalButtonShowcase />
      <OutlinedButtonShowcase />
      <TextButtonShowcase />
      <FloatingActionButtonShowcase />
      <IconButtonShowcase />
      <IconToggleButtonsShowcase />
      <ToggleButtonsShowcase />
      <SegmentedButtonShowcase />
      <TooltipShowcase />
    </div>
  );
}
