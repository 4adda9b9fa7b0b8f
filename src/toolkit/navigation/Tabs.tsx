import { createContext, type ReactNode, useContext, useId } from 'react';
import { Item } from 'react-stately/Item';
import { type TabListState, useTabListState } from 'react-stately/useTabListState';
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

interface TabsState {
  tabs: readonly Tab[];
  state: TabListState<object>;
  /** Of the content in view. */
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
