import { Button } from '../../toolkit/controls/Button';
import { nameOf, type Template } from './TemplateKind';

export interface TemplateButtonProps {
  template: Template;
  /** "USE" or "ADD". Screen readers also read the template's name, since many buttons have the same word. */
  word: string;
  onPress: () => unknown;
}

export const TemplateButton = ({ template, word, onPress }: TemplateButtonProps) => (
  <Button kind="text" aria-label={`${word} ${nameOf(template)}`} onPress={onPress}>
    {word}
  </Button>
);
