import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { areFontsMissing } from '../catalogues/fonts/fetchFont';
import { familyInUse, searchFonts } from '../catalogues/fonts/fontFamilies';
import { ListTile } from '../toolkit/controls/ListTile';
import { SearchTextField } from '../toolkit/controls/SearchTextField';
import { VirtualList } from '../toolkit/lists/VirtualList';
import { Page } from '../toolkit/navigation/Page';
import { useViews } from '../toolkit/navigation/useViews';
import './FontPickerPage.css';
import { FontSample } from './FontSample';
import { NothingFound } from './pickers/NothingFound';

export interface FontPickerPageProps {
  /** The text style or the theme settings that get the picked font. */
  record: { fontFamily: string | null };
}

export const FontPickerPage = observer(function FontPickerPage({ record }: FontPickerPageProps) {
  const { close } = useViews();
  const [search, setSearch] = useState('');
  const isCurrent = (family: string) => familyInUse(record.fontFamily) === family;
  const pick = (family: string) => {
    record.fontFamily = family;
    close();
  };
  return (
    <Page
      isNarrow
      label="Font Family"
      title={<SearchTextField hint="Search Font" value={search} onChange={setSearch} />}
    >
      <div className="font-picker">
        {areFontsMissing() && (
          <p className="panel-note" role="status">
            The font service doesn’t answer, so the fonts can’t be shown now. You can still choose one for your app.
          </p>
        )}
        <VirtualList
          label="Fonts"
          items={searchFonts(search)}
          empty={<NothingFound search={search} />}
          rowHeight={76}
          isSelected={isCurrent}
          startsAtSelected={!search}
          onPick={pick}
        >
          {(family) => (
            <ListTile
              title={<FontSample family={family} />}
              subtitle={family}
              isSelected={isCurrent(family)}
              style={{ height: '100%', padding: 16, background: isCurrent(family) ? 'var(--secondary-container)' : '' }}
            />
          )}
        </VirtualList>
      </div>
    </Page>
  );
});
