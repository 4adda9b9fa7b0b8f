import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import type { IconFamily } from '../../catalogues/icons/IconFamily';
import { toTitleCase } from '../../model/toTitleCase';
import { IconView } from '../../toolkit/controls/IconView';
import { ProgressCircle } from '../../toolkit/controls/ProgressCircle';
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
  return (
    <Page label={family.title} title={<SearchTextField hint="Search Icon" value={search} onChange={setSearch} />}>
      {family.icons.length === 0 && <ProgressCircle />}
      {search && icons.length === 0 && <NothingFound search={search} />}
      <VirtualGrid
        label={family.title}
        columns={6}
        items={icons}
        isSelected={({ name }) => name === chosen}
        onPick={({ name }) => {
          setChosen(name);
          onPick(name);
        }}
      >
        {({ name, glyph }) => (
          <div role="img" aria-label={toTitleCase(name.split('.')[1]!)} className="icon-cell">
            <IconView icon={glyph} size={28} />
          </div>
        )}
      </VirtualGrid>
    </Page>
  );
});
