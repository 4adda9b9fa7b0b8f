import { type ReactNode, useId, useState } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { IconButton } from './IconButton';
import { ListTile } from './ListTile';
import { Reveal } from './Reveal';

export interface Explained {
  /** Text that the information button beside the title opens below the row. */
  explanation?: ReactNode;
}

/** Replaces the row's usual minimum height and padding, so that the explanation stays close to its row. */
const EXPLANATION_STYLE = { minHeight: 0, paddingBlock: '0 12px' };

/**
 * Returns the button for a row's `besideTitle`, the id of the title that names it, and the text to render below the row,
 * or nothing without an explanation.
 */
export function useExplanation(explanation: ReactNode, isDisabled?: boolean) {
  const [isOpen, setOpen] = useState(false);
  const id = useId();
  const titleId = `${id}-title`;
  if (!explanation) return {};
  const toggle = () => setOpen(!isOpen);
  const button = (
    <IconButton
      id={id}
      label="Explanation"
      aria-labelledby={`${id} ${titleId}`}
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
      <ListTile subtitle={explanation} isDense onPress={toggle} style={EXPLANATION_STYLE} />
    </Reveal>
  );
  return { button, titleId, text };
}
