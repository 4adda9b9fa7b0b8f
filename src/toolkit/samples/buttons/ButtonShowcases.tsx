import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { Button, type ButtonKind } from '../../controls/Button';
import { Samples } from '../Samples';

const showcaseOf = (kind: ButtonKind, name: string) => () => (
  <Samples>
    <Button kind={kind}>{name} button</Button>
    <Button kind={kind} icon={editorIcon('add')}>
      {name} icon
    </Button>
    <Button kind={kind} isDisabled>
      {name} button
    </Button>
  </Samples>
);

export const ElevatedButtonShowcase = showcaseOf('elevated', 'Elevated');
export const FilledButtonShowcase = showcaseOf('filled', 'Filled');
export const FilledTonalButtonShowcase = showcaseOf('tonal', 'Filled tonal');
export const OutlinedButtonShowcase = showcaseOf('outlined', 'Outlined');
export const TextButtonShowcase = showcaseOf('text', 'Text');
