import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { Radio } from 'react-aria-components';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import type { ProgressIndicatorSettings } from '../../../model/shopSettings';
import { type LoadingMotion, loadingMotions } from '../../../toolkit/content/loadingMotions';
import { IconView } from '../../../toolkit/controls/IconView';
import { RadioGroup } from '../../../toolkit/controls/RadioGroup';
import '../../../toolkit/controls/Surface.css';
import '../../../toolkit/controls/Card.css';
import { bringIntoView } from '../../../toolkit/lists/bringIntoView';
import './AnimationGrid.css';
import { AnimationInColors, motionOf } from './ChosenAnimation';

const motions = Object.keys(loadingMotions) as LoadingMotion[];

/** The name for screen readers: "staggeredDotsWave" becomes "staggered dots wave". */
const spoken = (motion: string) => motion.replace(/[A-Z]/g, (letter) => ` ${letter.toLowerCase()}`);

export const AnimationGrid = observer(function AnimationGrid({ settings }: { settings: ProgressIndicatorSettings }) {
  const current = motionOf(settings);
  const choose = (motion: string) =>
    runInAction(() => {
      settings.type = motion;
    });
  return (
    <RadioGroup label="Animation" value={current} onChange={choose}>
      <div className="animation-grid">
        {motions.map((motion) => (
          <Radio
            key={motion}
            ref={motion === current ? bringIntoView : null}
            value={motion}
            aria-label={spoken(motion)}
            className="ink surface card elevated-card animation-cell"
          >
            <AnimationInColors settings={settings} motion={motion} size={44} />
            {motion === current && <IconView icon={editorIcon('check_circle')} size={16} color="var(--primary)" />}
          </Radio>
        ))}
      </div>
    </RadioGroup>
  );
});
