import { observer } from 'mobx-react-lite';
import type { CSSProperties } from 'react';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { schemeColorsAt, schemeList } from '../../theming/schemes';
import { ListTile } from '../../toolkit/controls/ListTile';
import { usePopupMenu } from '../../toolkit/overlays/usePopupMenu';
import { useLook } from '../../toolkit/theme/useLook';
import type { ThemeViewProps } from '../kit/ThemePanel';
import { SchemeSwatch } from './SchemeSwatch';

/** The owner's own radius, also where the previewed platform has another one. */
function swatchRadius(store: ThemeSettingsStore): number {
  const { useThemingEngine, useSubThemes, cardBorderRadius, defaultRadius, useMaterial3 } = store;
  if (useThemingEngine && useSubThemes) return cardBorderRadius ?? defaultRadius ?? 12;
  return useMaterial3 ? 12 : 4;
}

interface SchemePreviewProps {
  store: ThemeSettingsStore;
  /** Without it the preview is larger and shows the colours that the theme has now. */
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

/** The scheme in force, and a menu of all others. */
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
