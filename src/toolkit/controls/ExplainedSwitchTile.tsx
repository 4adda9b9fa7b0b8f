import { SwitchTile, type SwitchTileProps } from './SwitchTile';
import { type Explained, useExplanation } from './useExplanation';

export interface ExplainedSwitchTileProps extends Explained, Omit<SwitchTileProps, 'besideTitle'> {
  /** A switch that is disabled can still be explained, unless this says no. */
  canExplain?: boolean;
}

export function ExplainedSwitchTile({
  explanation,
  isExplanationDense,
  canExplain = true,
  ...tile
}: ExplainedSwitchTileProps) {
  const { button, text } = useExplanation({ explanation, isExplanationDense, isDense: tile.isDense }, !canExplain);
  return (
    <div>
      <SwitchTile {...tile} besideTitle={button} />
      {text}
    </div>
  );
}
