import { observer } from 'mobx-react-lite';
import { useDeferredValue, useEffect, useState } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { IconFamily } from '../../catalogues/icons/IconFamily';
import { iconCatalogue } from '../../catalogues/icons/iconCatalogue';
import { loadEverydayWords, searchAllIcons } from '../../catalogues/icons/searchIcons';
import { IconView } from '../../toolkit/controls/IconView';
import { ListTile } from '../../toolkit/controls/ListTile';
import { SearchTextField } from '../../toolkit/controls/SearchTextField';
import { loadForPress } from '../../toolkit/navigation/loadForPress';
import { Page } from '../../toolkit/navigation/Page';
import { useViews } from '../../toolkit/navigation/useViews';
import { IconGrid } from './IconGrid';
import { IconSetGrid } from './IconSetGrid';

export interface IconPickerPageProps {
  /** The stored name of the icon that was chosen before, or an empty text. */
  current: string;
}

/** A search in all icons, and below it their families, each with a page of its own. A tap on an icon closes them all. */
export const IconPickerPage = observer(function IconPickerPage({ current }: IconPickerPageProps) {
  const { open, close } = useViews();
  const [search, setSearch] = useState('');
  // The letter is there before the thousands of icons that have it in their names.
  const wanted = useDeferredValue(search);
  useEffect(() => void loadEverydayWords(), []);
  const openFamily = async (family: IconFamily) => {
    const isLoaded = await loadForPress(family.load());
    if (isLoaded) open(<IconSetGrid family={family} current={current} onPick={close} />);
  };
  return (
    <Page
      isNarrow={!wanted}
      label="Icons"
      title={<SearchTextField hint="Search Icon" value={search} onChange={setSearch} />}
    >
      {wanted ? (
        <FoundIcons search={wanted} current={current} onPick={close} />
      ) : (
        iconCatalogue.map((family) => (
          <FamilyTile key={family.title} family={family} current={current} onPress={openFamily} />
        ))
      )}
    </Page>
  );
});

interface FoundIconsProps extends IconPickerPageProps {
  search: string;
  onPick: (name: string) => void;
}

/** By itself, so that a letter that is typed doesn't wait for another search for the text before it. */
const FoundIcons = observer((found: FoundIconsProps) => (
  <IconGrid {...found} label="Icons" icons={searchAllIcons(found.search)} />
));

interface FamilyTileProps extends IconPickerPageProps {
  family: IconFamily;
  onPress: (family: IconFamily) => void;
}

const FamilyTile = observer(({ family, current, onPress }: FamilyTileProps) => (
  <ListTile
    title={family.title}
    isSelected={family.has(current)}
    trailing={
      <span className="icon-family">
        {family.examples.map(({ name, glyph }) => (
          <IconView key={name} icon={glyph} />
        ))}
        <IconView icon={editorIcon('chevron_right')} />
      </span>
    }
    onPress={() => onPress(family)}
  />
));
