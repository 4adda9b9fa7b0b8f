/*
 * Draws one card for each entry of a table that maps the shown name to the card's kind, which also
 * serves as the React key.
 */
import { editorIcon } from '../../../../catalogues/icons/editorIcons';
import { Card } from '../../../../toolkit/controls/Card';
import { IconButton } from '../../../../toolkit/controls/IconButton';
import './M3Cards.css';

const kinds = { Elevated: 'elevated', Filled: 'filled', Outlined: 'outlined' } as const;

export const M3Cards = () => (
  <div className="m3-cards">
    {Object.entries(kinds).map(([name, kind]) => (
      <Card key={kind} kind={kind}>
        <IconButton label="More" icon={editorIcon('more_vert')} />
        {name}
      </Card>
    ))}
  </div>
);
