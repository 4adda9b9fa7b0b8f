import { observer } from 'mobx-react-lite';
import type { CatalogueIcon } from '../../catalogues/icons/IconFamily';
import { toTitleCase } from '../../model/toTitleCase';
import { IconView } from '../../toolkit/controls/IconView';
import { VirtualGrid } from '../../toolkit/lists/VirtualGrid';
import './IconGrid.css';
import type { IconPickerPageProps } from './IconPickerPage';
import { NothingFound } from './NothingFound';

interface IconGridProps extends IconPickerPageProps {
  label: string;
  /** The search that found these icons, or an empty text for all icons. */
  search: string;
  icons: readonly CatalogueIcon[];
  onPick: (name: string) => void;
}

export const IconGrid = observer(function IconGrid({ label, search, icons, current, onPick }: IconGridProps) {
  if (icons.length === 0) return <NothingFound search={search} />;
  return (
    <VirtualGrid
      label={label}
      columns={6}
      widestTile={80}
      items={icons}
      isSelected={({ name }) => name === current}
      startsAtSelected={!search}
      onPick={({ name }) => onPick(name)}
    >
      {({ name, glyph }) => (
        <div role="img" title={toTitleCase(name.split('.')[1]!)} className="icon-cell">
          <IconView icon={glyph} size={28} />
        </div>
      )}
    </VirtualGrid>
  );
});
