import { ListTile, type ListTileProps } from '../../toolkit/controls/ListTile';
import { type Explained, useExplanation } from '../../toolkit/controls/useExplanation';

/** A row with an information button if it has an explanation. Disabled rows have no such button. */
export function SettingTile({ explanation, ...tile }: ListTileProps & Pick<Explained, 'explanation'>) {
  const { button, titleId, text } = useExplanation({ explanation, isExplanationDense: true }, tile.isDisabled);
  return (
    <div>
      <ListTile titleId={titleId} {...tile} besideTitle={!tile.isDisabled && button} />
      {text}
    </div>
  );
}
