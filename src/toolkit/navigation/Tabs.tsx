import { createContext, type ReactNode, useContext, useId, useState } from 'react';
import type { Glyph } from '../../catalogues/icons/glyph';

export interface Tab {
  label: string;
  icon?: Glyph;
  /** A short text on the icon. */
  badge?: string;
  content?: ReactNode;
}

export interface TabsProps {
  tabs: readonly Tab[];
  /** Without it the tabs keep the selection themselves, from the first one on. */
  selected?: number;
  onSelect?(index: number): void;
  /** Holds a `TabBar`, and a `TabPager` for the contents, wherever they stand. */
  children: ReactNode;
}

const TabsContext = createContext({
  id: '',
  tabs: [] as readonly Tab[],
  selected: 0,
  onSelect: (_index: number) => {},
});
export const useTabs = () => useContext(TabsContext);

export function Tabs({ tabs, selected, onSelect, children }: TabsProps) {
  const id = useId();
  const [own, setOwn] = useState(0);
  const select = (index: number) => {
    setOwn(index);
    onSelect?.(index);
  };
  return <TabsContext value={{ id, tabs, selected: selected ?? own, onSelect: select }}>{children}</TabsContext>;
}
