import { useState } from 'react';
import { searchFonts } from '../catalogues/fonts/fontFamilies';
import { ListTile } from '../toolkit/controls/ListTile';
import { SearchTextField } from '../toolkit/controls/SearchTextField';
import { VirtualList } from '../toolkit/lists/VirtualList';
import { Page } from '../toolkit/navigation/Page';
import { FontSample } from './FontSample';

export interface FontPickerPageProps {
  /** A text style, or the settings of the theme. */
  record: { fontFamily: string | null };
  marksCurrent?: boolean;
}

/** Writes each family that is tapped into the record and stays open, so that several can be tried. */
export function FontPickerPage({ record, marksCurrent = false }: FontPickerPageProps) {
  const [search, setSearch] = useState('');
  const isCurrent = (family: string) => marksCurrent && record.fontFamily === family;
  const pick = (family: string) => {
    record.fontFamily = family;
  };
  return (
    <Page
      isNarrow
      label="Font Family"
      title={<SearchTextField hint="Search Font" value={search} onChange={setSearch} />}
    >
      <VirtualList label="Fonts" items={searchFonts(search)} rowHeight={76} isSelected={isCurrent} onPick={pick}>
        {(family) => (
          <ListTile
            title={<FontSample family={family} />}
            subtitle={family}
            isSelected={isCurrent(family)}
            style={{ height: '100%', padding: 16, background: isCurrent(family) ? 'var(--secondary-container)' : '' }}
          />
        )}
      </VirtualList>
    </Page>
  );
}
