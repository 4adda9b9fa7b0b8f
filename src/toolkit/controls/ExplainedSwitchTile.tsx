import { SwitchTile, type SwitchTileProps } from './SwitchTile';
import { type Explained, useExplanation } from './useExplanation';

export interface ExplainedSwitchTileProps extends Explained, Omit<SwitchTileProps, 'besideTitle'> {
  /** False disables the explanation button, which otherwise works even while the switch is disabled. */
  canExplain?: boolean;
}

export function ExplainedSwitchTile({ explanation, canExplain = true, ...tile }: ExplainedSwitchTileProps) {
  const { button, titleId, text } = useExplanation(explanation, !canExplain);
  return (
    <div>
      <SwitchTile {...tile} titleId={titleId} besideTitle={button} />
      {text}
    </div>
  );
}
