import { type ReactNode, useState } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { IconButton } from './IconButton';
import { ListTile, type ListTileProps } from './ListTile';
import { Reveal } from './Reveal';

export interface Explained {
  /** Opens under the row at a press of the information button beside its title. */
  explanation?: ReactNode;
  isExplanationDense?: boolean;
}

/** Close to the row that it explains, however long it is. */
const EXPLANATION_STYLE = { minHeight: 0, paddingBlock: '0 12px' };

/** The button for a row's `besideTitle`, and what it opens below the row; neither where there is nothing to say. */
export function useExplanation(
  { explanation, isExplanationDense, isDense }: Explained & Pick<ListTileProps, 'isDense'>,
  isDisabled?: boolean,
) {
  const [isOpen, setOpen] = useState(false);
  if (!explanation) return {};
  const toggle = () => setOpen(!isOpen);
  const button = (
    <IconButton
      label="Explanation"
      hasTooltip={false}
      icon={editorIcon('info_outlined')}
      selectedIcon={editorIcon('info')}
      iconSize={20}
      isSelected={isOpen && !isDisabled}
      isDisabled={isDisabled}
      onPress={toggle}
    />
  );
  const text = (
    <Reveal isOpen={isOpen && !isDisabled}>
      <ListTile
        subtitle={explanation}
        isDense={isDense || isExplanationDense}
        onPress={toggle}
        style={EXPLANATION_STYLE}
      />
    </Reveal>
  );
  return { button, text };
}
