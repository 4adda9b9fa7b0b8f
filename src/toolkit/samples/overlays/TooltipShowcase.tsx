import { TooltipBubble } from '../../controls/Tooltip';
import { WithTooltip } from '../../controls/WithTooltip';
import { Samples } from '../Samples';

const tooltips = {
  'Text with tooltip': 'Current tooltip theme',
  'Text with two row tooltip': 'Current tooltip theme.\nThis is a two row tooltip.',
  'Text with three row tooltip': 'Current tooltip theme.\nThis tooltip is too long.\nTry to keep them short.',
};

/** One tooltip is always visible. The texts show how long tooltips wait and stay. */
export const TooltipShowcase = () => (
  <Samples gap="4px 16px">
    <TooltipBubble>Current tooltip theme</TooltipBubble>
    {Object.entries(tooltips).map(([text, tooltip]) => (
      <WithTooltip key={text} text={tooltip}>
        {text}
      </WithTooltip>
    ))}
  </Samples>
);
