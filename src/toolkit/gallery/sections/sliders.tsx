import { ProgressCircle } from '../../controls/ProgressCircle';
import { ProgressIndicatorShowcase } from '../../samples/buttons/ProgressIndicatorShowcase';
import { RangeSliderShowcase, SliderShowcase } from '../../samples/inputs/SliderShowcases';

export default function Sliders() {
  return (
    <>
      <SliderShowcase />
      <RangeSliderShowcase />
      <ProgressIndicatorShowcase />
      <div className="gallery-samples">
        <ProgressCircle size={22} thickness={2} />
      </div>
    </>
  );
}
