import { ListTile, type ListTileProps } from './ListTile';
import { type Explained, useExplanation } from './useExplanation';

export interface ExplainedListTileProps
  extends Explained,
    Pick<ListTileProps, 'leading' | 'title' | 'subtitle' | 'trailing' | 'onPress' | 'isDense' | 'style'> {
  /** Removes the row's press action and its explanation button, but doesn't grey out the row. */
  isDisabled?: boolean;
}

export function ExplainedListTile({
  explanation,
  isExplanationDense,
  isDisabled,
  onPress,
  ...tile
}: ExplainedListTileProps) {
  const { button, titleId, text } = useExplanation(
    { explanation, isExplanationDense, isDense: tile.isDense },
    isDisabled,
  );
  return (
    <div>
      <ListTile
        {...tile}
        titleId={titleId}
        besideTitle={!isDisabled && button}
        onPress={isDisabled ? undefined : onPress}
      />
      {text}
    </div>
  );
}
