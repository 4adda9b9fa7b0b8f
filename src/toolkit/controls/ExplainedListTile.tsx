import { type ReactNode, useState } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { IconButton } from './IconButton';
import { ListTile, type ListTileProps } from './ListTile';
import { Reveal } from './Reveal';

export interface ExplainedListTileProps
  extends Omit<ListTileProps, 'besideTitle' | 'subtitle' | 'isSelected' | 'isDisabled' | 'isThreeLine'> {
  /** Opens under the row at a press of the information button beside the title. */
  explanation?: ReactNode;
  isExplanationDense?: boolean;
  /** Takes away what can be pressed, and leaves the row's colours. */
  isDisabled?: boolean;
}

export function ExplainedListTile({
  explanation,
  isExplanationDense,
  isDisabled,
  onPress,
  ...tile
}: ExplainedListTileProps) {
  const [isOpen, setOpen] = useState(false);
  const canExplain = Boolean(explanation) && !isDisabled;
  const toggle = () => setOpen(!isOpen);
  return (
    <div>
      <ListTile
        {...tile}
        onPress={isDisabled ? undefined : onPress}
        besideTitle={
          canExplain && (
            <IconButton
              label="Explanation"
              hasTooltip={false}
              icon={editorIcon('info_outlined')}
              selectedIcon={editorIcon('info')}
              iconSize={20}
              isSelected={isOpen}
              onPress={toggle}
            />
          )
        }
      />
      <Reveal isOpen={isOpen && canExplain}>
        <ListTile subtitle={explanation} isDense={tile.isDense || isExplanationDense} onPress={toggle} />
      </Reveal>
    </div>
  );
}
