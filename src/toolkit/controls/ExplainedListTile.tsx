import { ListTile, type ListTileProps } from './ListTile';
import { type Explained, useExplanation } from './useExplanation';

/** A row with an information button if it has an explanation. Disabled rows have no such button. */
export function ExplainedListTile({
  explanation,
  ...tile
}: Explained & Omit<ListTileProps, 'besideTitle' | 'titleId'>) {
  const { button, titleId, text } = useExplanation(explanation, tile.isDisabled);
  return (
    <div>
      <ListTile {...tile} titleId={titleId} besideTitle={!tile.isDisabled && button} />
      {text}
    </div>
  );
}
