import { createContext, type ReactNode, useContext, useId } from 'react';
import { Item } from 'react-stately/Item';
import { type TabListState, useTabListState } from 'react-stately/useTabListState';
import type { Glyph } from '../../catalogues/icons/glyph';

export interface Tab {
  label: string;
  icon?: Glyph;
  /** A short text on the tab's icon. */
  badge?: string;
  content?: ReactNode;
}

export interface TabsProps {
  tabs: readonly Tab[];
  /** The index of the selected tab. By default, the tabs keep the selection themselves. */
  selected?: number;
  onSelect?(index: number): void;
  /** Contains a `TabBar` and, for the contents, a `TabPager`. */
  children: ReactNode;
}

interface TabsState {
  tabs: readonly Tab[];
  state: TabListState<object>;
  /** The element id of the content in view. */
  contentId: string;
}
const TabsContext = createContext<TabsState | null>(null);

export function useTabs(): TabsState {
  const tabs = useContext(TabsContext);
  if (!tabs) throw new Error('Tab bars and pagers belong into Tabs, and there are none around this component.');
  return tabs;
}

export function Tabs({ tabs, selected, onSelect, children }: TabsProps) {
  const state = useTabListState({
    children: tabs.map(({ label }, index) => <Item key={index}>{label}</Item>),
    selectedKey: selected === undefined ? undefined : String(selected),
    onSelectionChange: (key) => onSelect?.(Number(key)),
  });
  const contentId = useId();
  return <TabsContext value={{ tabs, state, contentId }}>{children}</TabsContext>;
}
