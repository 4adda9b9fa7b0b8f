import { editorIcon } from '../../../../catalogues/icons/editorIcons';
import { Button } from '../../../../toolkit/controls/Button';
import './M3CommonButtons.css';

const kinds = {
  Elevated: 'elevated',
  Filled: 'filled',
  Tonal: 'tonal',
  Outlined: 'outlined',
  Text: 'text',
} as const;

const M3DemoButtonColumn = ({ isDisabled }: { isDisabled?: boolean }) => (
  <div>
    {Object.entries(kinds).map(([name, kind]) => (
      <Button key={kind} kind={kind} isDisabled={isDisabled}>
        {name}
      </Button>
    ))}
  </div>
);

const M3DemoButtonWithIconColumn = () => (
  <div>
    {Object.values(kinds).map((kind) => (
      <Button key={kind} kind={kind} icon={editorIcon('add')}>
        Icon
      </Button>
    ))}
  </div>
);

export const M3CommonButtons = () => (
  <div className="m3-common-buttons">
    <M3DemoButtonColumn />
    <M3DemoButtonWithIconColumn />
    <M3DemoButtonColumn isDisabled />
  </div>
);
