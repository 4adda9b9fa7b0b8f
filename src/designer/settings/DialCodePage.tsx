import { countries } from 'countries-list';
import { useState } from 'react';
import { contains } from '../../editor_kit/pickers/contains';
import { NothingFound } from '../../editor_kit/pickers/NothingFound';
import { ListTile } from '../../toolkit/controls/ListTile';
import { SearchTextField } from '../../toolkit/controls/SearchTextField';
import { VirtualList } from '../../toolkit/lists/VirtualList';
import { Page } from '../../toolkit/navigation/Page';
import { useViews } from '../../toolkit/navigation/useViews';

/** One entry for each dialling code, since some countries have several. */
const entries = Object.values(countries)
  .flatMap(({ name, native, phone }) => phone.map((code) => ({ name, native, dialCode: `+${code}` })))
  .sort((one, other) => one.name.localeCompare(other.name));

/** Closes with the dialling code that the owner chooses. Countries that have the current code come first. */
export function DialCodePage({ current }: { current: string }) {
  const { close } = useViews();
  const [search, setSearch] = useState('');
  const isCurrent = ({ dialCode }: (typeof entries)[number]) => dialCode === current;
  const found = entries
    .filter(({ name, native, dialCode }) => contains(`${name} ${native} ${dialCode}`, search))
    .sort((one, other) => Number(isCurrent(other)) - Number(isCurrent(one)));
  return (
    <Page
      isNarrow
      label="Default Country Code"
      title={<SearchTextField hint="Search Country" value={search} onChange={setSearch} />}
    >
      <VirtualList
        label="Countries"
        items={found}
        empty={<NothingFound search={search} />}
        rowHeight={56}
        isSelected={isCurrent}
        onPick={({ dialCode }) => close(dialCode)}
      >
        {(country) => <ListTile title={country.name} trailing={country.dialCode} isSelected={isCurrent(country)} />}
      </VirtualList>
    </Page>
  );
}
