import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import type { CatalogueIcon, IconFamily } from '../../catalogues/icons/IconFamily';
import { toTitleCase } from '../../model/toTitleCase';
import { IconView } from '../../toolkit/controls/IconView';
import { SearchTextField } from '../../toolkit/controls/SearchTextField';
import { VirtualGrid } from '../../toolkit/lists/VirtualGrid';
import { Page } from '../../toolkit/navigation/Page';
import type { IconPickerPageProps } from './IconPickerPage';
import './IconSetGrid.css';
import { NothingFound } from './NothingFound';

interface IconSetGridProps extends IconPickerPageProps {
  family: IconFamily;
}

/** All icons of a family, to be tried one after the other. */
export const IconSetGrid = observer(function IconSetGrid({ family, current, onPick }: IconSetGridProps) {
  const [chosen, setChosen] = useState(current);
  const [search, setSearch] = useState('');
  const icons = search ? family.search(search) : family.icons;
  const pick = ({ name }: CatalogueIcon) => {
    setChosen(name);
    onPick(name);
  };
  return (
    <Page label={family.title} title={<SearchTextField hint="Search Icon" value={search} onChange={setSearch} />}>
      {icons.length > 0 ? (
        <VirtualGrid
          label={family.title}
          columns={6}
          widestTile={80}
          items={icons}
          isSelected={({ name }) => name === chosen}
          startsAtSelected={!search}
          onPick={pick}
        >
          {({ name, glyph }) => (
            <div role="img" title={toTitleCase(name.split('.')[1]!)} className="icon-cell">
              <IconView icon={glyph} size={28} />
            </div>
          )}
        </VirtualGrid>
      ) : (
        <NothingFound search={search} />
      )}
    </Page>
  );
});
