import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import type { Block } from '../../../model/block';
import { useInView } from '../../../toolkit/layouts/useInView';
import { opacityOf } from '../../../toolkit/theme/color';
import { followSeconds } from './followSeconds';
import { useSecondsLeft } from './RunningSales';
import './SaleCountdownView.css';
import { lightOnlyColor } from './lightOnlyColor';

/** Shows the hours, minutes and seconds until a block's sale ends. The countdown stops at zero. */
export const SaleCountdownView = observer(function SaleCountdownView({ block }: { block: Block }) {
  const countdown = useRef<HTMLSpanElement>(null);
  const isInView = useInView(countdown);
  const left = Math.max(0, useSecondsLeft(block) || 0);
  if (left > 0 && isInView) followSeconds();
  const figures = [Math.min(99, Math.floor(left / 3600)), Math.floor(left / 60) % 60, left % 60];
  const { titleColor, backgroundColor } = block;
  const page = 'var(--scaffold-background)';
  const colors = {
    background: lightOnlyColor(titleColor, 'white'),
    // The digits have the background colour of the block or, if that is transparent, of the page.
    color: opacityOf(backgroundColor) > 0 ? lightOnlyColor(backgroundColor, 'black') : `light-dark(${page}, black)`,
  };
  return (
    <span ref={countdown} className="sale-countdown" role="timer">
      {figures.map((figure, index) => (
        <span key={index} style={colors}>
          {figure}
        </span>
      ))}
    </span>
  );
});
