import { editorIcon } from '../../catalogues/icons/editorIcons';
import { Button, type ButtonKind } from '../controls/Button';
import { Samples } from './Samples';

const names: Record<ButtonKind, string> = {
  elevated: 'Elevated',
  filled: 'Filled',
  tonal: 'Filled tonal',
  outlined: 'Outlined',
  text: 'Text',
};

export function ButtonSamples({ kind }: { kind: ButtonKind }) {
  const name = `${names[kind]} button`;
  return (
    <Samples>
      <Button kind={kind}>{name}</Button>
      <Button kind={kind} icon={editorIcon('add')}>
        {names[kind]} icon
      </Button>
      <Button kind={kind} isDisabled>
        {name}
      </Button>
    </Samples>
  );
}
