import { observer } from 'mobx-react-lite';
import { useDeferredValue, useEffect, useState } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { IconFamily } from '../../catalogues/icons/IconFamily';
import { iconCatalogue } from '../../catalogues/icons/iconCatalogue';
import { loadEverydayWords, searchAllIcons, searchIcons } from '../../catalogues/icons/searchIcons';
import { IconView } from '../../toolkit/controls/IconView';
import { ListTile } from '../../toolkit/controls/ListTile';
import { SearchTextField } from '../../toolkit/controls/SearchTextField';
import { Page } from '../../toolkit/navigation/Page';
import { useViews } from '../../toolkit/navigation/useViews';
import { IconGrid } from './IconGrid';

export interface IconPickerPageProps {
  /** The stored name of the current icon, or an empty text. */
  current: string;
}

interface IconFamilyPageProps extends IconPickerPageProps {
  family?: IconFamily;
  onPick?: (name: string) => void;
}

/** Without a search, the page lists the icon families or, in a family, all its icons. */
export const IconPickerPage = observer(function IconPickerPage(props: IconFamilyPageProps) {
  const { open, close } = useViews();
  const { current, family, onPick = close } = props;
  const [search, setSearch] = useState('');
  // Deferred, so that a typed letter appears before thousands of icons are searched.
  const wanted = useDeferredValue(search);
  useEffect(() => void loadEverydayWords(), []);
  const openFamily = (family: IconFamily) =>
    open(
      family.load().then((isLoaded) => isLoaded && <IconPickerPage family={family} current={current} onPick={close} />),
    );
  return (
    <Page
      isNarrow={!wanted && !family}
      label={family?.title ?? 'Icons'}
      title={<SearchTextField hint="Search Icon" value={search} onChange={setSearch} />}
    >
      {wanted || family ? (
        <FoundIcons search={wanted} current={current} family={family} onPick={onPick} />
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
  family?: IconFamily;
  onPick: (name: string) => void;
}

/** A component of its own, so that typing doesn't repeat the search for the previous text. */
const FoundIcons = observer(({ family, ...grid }: FoundIconsProps) => {
  const { search } = grid;
  const ofFamily = family && (search ? searchIcons([family], search) : family.icons);
  return <IconGrid {...grid} label={family?.title ?? 'Icons'} icons={ofFamily ?? searchAllIcons(search)} />;
});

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
