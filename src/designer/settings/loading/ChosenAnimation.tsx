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

/** The chosen loading animation. The app shows a plain circle for types that it doesn't know. */
export const motionOf = ({ type }: ProgressIndicatorSettings): LoadingMotion =>
  type && Object.hasOwn(loadingMotions, type) ? (type as LoadingMotion) : 'default';

/** The chosen loading animation at the size that it has in the shop's app. */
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
