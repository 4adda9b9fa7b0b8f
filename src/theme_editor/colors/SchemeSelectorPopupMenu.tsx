import { observer } from 'mobx-react-lite';
import type { CSSProperties } from 'react';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { schemeColorsAt, schemeList } from '../../theming/schemes';
import { ListTile } from '../../toolkit/controls/ListTile';
import { usePopupMenu } from '../../toolkit/overlays/usePopupMenu';
import { useLook } from '../../toolkit/theme/useLook';
import type { ThemeViewProps } from '../kit/ThemePanel';
import { SchemeSwatch } from './SchemeSwatch';

/** The corner radius that the owner has chosen for cards. It ignores the platform that the preview imitates. */
function swatchRadius(store: ThemeSettingsStore): number {
  const { useThemingEngine, useSubThemes, cardBorderRadius, defaultRadius, useMaterial3 } = store;
  if (useThemingEngine && useSubThemes) return cardBorderRadius ?? defaultRadius ?? 12;
  return useMaterial3 ? 12 : 4;
}

interface SchemePreviewProps {
  store: ThemeSettingsStore;
  /** The scheme's index in `schemeList`. Without it the preview is larger and shows the theme's current colours. */
  index?: number;
}

const SchemePreview = observer(function SchemePreview({ store, index }: SchemePreviewProps) {
  const { brightness } = useLook();
  const isOfMenu = index !== undefined;
  const style = {
    '--swatch-radius': `${swatchRadius(store)}px`,
    '--swatch-frame': '3px solid var(--outline)',
    width: isOfMenu ? 52 : 60,
    height: isOfMenu ? 36 : 48,
  } as CSSProperties;
  const colors = isOfMenu ? schemeColorsAt(index, store, brightness) : undefined;
  return <SchemeSwatch colors={colors} isCurrent={index === store.schemeIndex} style={style} />;
});

export const SchemeSelectorPopupMenu = observer(function SchemeSelectorPopupMenu(props: ThemeViewProps) {
  const { store } = props;
  const { name, description } = schemeList[store.schemeIndex]!;
  const menu = usePopupMenu({
    label: 'Color schemes',
    entries: schemeList.map(({ name }, index) => ({
      label: name,
      leading: <SchemePreview store={store} index={index} />,
    })),
    selected: store.schemeIndex,
    onPick: (index) => store.set('schemeIndex', index),
  });
  return (
    <ListTile {...menu} title={`${name} theme`} subtitle={description} trailing={<SchemePreview store={store} />} />
  );
});
