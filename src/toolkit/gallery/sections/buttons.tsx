import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { Button, type ButtonKind } from '../../controls/Button';

const kinds: readonly ButtonKind[] = ['elevated', 'filled', 'tonal', 'outlined', 'text'];

export default function Buttons() {
  return kinds.map((kind) => (
    <div key={kind} className="gallery-samples">
      <Button kind={kind}>{kind}</Button>
      <Button kind={kind} icon={editorIcon('add')}>
        With icon
      </Button>
      <Button kind={kind} isDisabled>
        Disabled
      </Button>
    </div>
  ));
}
