import { Button } from '../../toolkit/controls/Button';
import { nameOf, type Template } from './TemplateKind';

export interface TemplateButtonProps {
  template: Template;
  /** "USE" or "ADD". To screen readers it also names the template, since there are many such buttons. */
  word: string;
  onPress: () => unknown;
}

/** Under a template in its list. */
export const TemplateButton = ({ template, word, onPress }: TemplateButtonProps) => (
  <Button kind="text" aria-label={`${word} ${nameOf(template)}`} onPress={onPress}>
    {word}
  </Button>
);
