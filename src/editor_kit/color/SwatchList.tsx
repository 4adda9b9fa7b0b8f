import { observer } from 'mobx-react-lite';
import { ListBox, ListBoxItem } from 'react-aria-components';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { Color } from '../../model/color';
import { IconView } from '../../toolkit/controls/IconView';
import { bringIntoView } from '../../toolkit/lists/bringIntoView';
import { cssColor, inkOn } from '../../toolkit/theme/color';
import './SwatchList.css';

export interface NamedColor {
  name: string;
  color: Color;
}

export interface SwatchListProps {
  label: string;
  colors: readonly NamedColor[];
  isChosen: (color: Color) => boolean;
  onPick: (color: Color) => void;
  /** Draws the swatches without gaps. */
  isStrip?: boolean;
  hasNames?: boolean;
}

export const SwatchList = observer(function SwatchList(props: SwatchListProps) {
  const { label, colors, isChosen, onPick, isStrip, hasNames } = props;
  const chosen = colors.find(({ color }) => isChosen(color))?.name;
  return (
    <ListBox
      aria-label={label}
      layout="grid"
      selectionMode="single"
      // Escape closes the surrounding dialog instead.
      escapeKeyBehavior="none"
      selectedKeys={chosen === undefined ? [] : [chosen]}
      // A tap on the chosen swatch picks its colour again, because one of its shades may be in force.
      onSelectionChange={([picked = chosen]) => onPick(colors.find(({ name }) => name === picked)!.color)}
      className="swatch-list"
      data-strip={isStrip || undefined}
      data-named={hasNames || undefined}
    >
      {colors.map(({ name, color }) => (
        <ListBoxItem
          key={name}
          // Only the long list with names scrolls.
          ref={hasNames && name === chosen ? bringIntoView : undefined}
          id={name}
          textValue={name}
          aria-label={name}
          className="swatch"
          style={{ background: cssColor(color), color: cssColor(inkOn(color)) }}
        >
          {name === chosen && <IconView icon={editorIcon('check')} size={20} />}
          {hasNames && name}
        </ListBoxItem>
      ))}
    </ListBox>
  );
});
