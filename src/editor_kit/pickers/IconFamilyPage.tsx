import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import type { IconFamily } from '../../catalogues/icons/IconFamily';
import { searchIcons } from '../../catalogues/icons/searchIcons';
import { SearchTextField } from '../../toolkit/controls/SearchTextField';
import { Page } from '../../toolkit/navigation/Page';
import { IconGrid } from './IconGrid';
import type { IconPickerPageProps } from './IconPickerPage';

interface IconFamilyPageProps extends IconPickerPageProps {
  family: IconFamily;
  onPick: (name: string) => void;
}

export const IconFamilyPage = observer(function IconFamilyPage({ family, ...grid }: IconFamilyPageProps) {
  const [search, setSearch] = useState('');
  const icons = search ? searchIcons([family], search) : family.icons;
  return (
    <Page label={family.title} title={<SearchTextField hint="Search Icon" value={search} onChange={setSearch} />}>
      <IconGrid {...grid} label={family.title} search={search} icons={icons} />
    </Page>
  );
});
