import { observer } from 'mobx-react-lite';
import type { ProgressIndicatorSettings } from '../../../model/shopSettings';
import { LoadingAnimation, type LoadingAnimationProps } from '../../../toolkit/content/LoadingAnimation';
import { type LoadingMotion, loadingMotions } from '../../../toolkit/content/loadingMotions';
import { lengthOf } from '../../../toolkit/layouts/sizes';
import { cssColor } from '../../../toolkit/theme/color';
import './ChosenAnimation.css';

export interface AnimationInColorsProps extends LoadingAnimationProps {
  settings: ProgressIndicatorSettings;
}

export const AnimationInColors = observer(function AnimationInColors({
  settings,
  ...animation
}: AnimationInColorsProps) {
  return (
    <LoadingAnimation
      color={cssColor(settings.primaryColor)}
      secondColor={cssColor(settings.secondaryColor)}
      thickness={lengthOf(settings.width)}
      {...animation}
    />
  );
});

/** The animation that the app shows: the plain circle, unless another one is chosen. */
export const motionOf = ({ type }: ProgressIndicatorSettings): LoadingMotion =>
  type && Object.hasOwn(loadingMotions, type) ? (type as LoadingMotion) : 'default';

/** As large as the shop's app shows it. */
export const ChosenAnimation = observer(function ChosenAnimation({
  settings,
}: {
  settings: ProgressIndicatorSettings;
}) {
  return (
    <div className="chosen-animation">
      <AnimationInColors settings={settings} motion={motionOf(settings)} size={lengthOf(settings.size)} isEssential />
    </div>
  );
});
