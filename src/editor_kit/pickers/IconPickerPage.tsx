import { useState } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { IconFamily } from '../../catalogues/icons/IconFamily';
import { iconCatalogue } from '../../catalogues/icons/iconCatalogue';
import { IconView } from '../../toolkit/controls/IconView';
import { ListTile } from '../../toolkit/controls/ListTile';
import { loadForPress } from '../../toolkit/navigation/loadForPress';
import { Page } from '../../toolkit/navigation/Page';
import { useViews } from '../../toolkit/navigation/useViews';
import { IconSetGrid } from './IconSetGrid';

export interface IconPickerPageProps {
  /** The stored name of the icon that was chosen before, or an empty text. */
  current: string;
  onPick: (name: string) => void;
}

/** The families of icons, each with a page of its own. */
export function IconPickerPage({ current, onPick }: IconPickerPageProps) {
  const { open } = useViews();
  const [chosen, setChosen] = useState(current);
  const pick = (name: string) => {
    setChosen(name);
    onPick(name);
  };
  const openFamily = async (family: IconFamily) => {
    const isLoaded = await loadForPress(family.load());
    if (isLoaded) open(<IconSetGrid family={family} current={chosen} onPick={pick} />);
  };
  return (
    <Page isNarrow title="Icons">
      {iconCatalogue.map((family) => (
        <ListTile
          key={family.title}
          title={family.title}
          trailing={<IconView icon={editorIcon('chevron_right')} />}
          onPress={() => openFamily(family)}
        />
      ))}
    </Page>
  );
}
