import { SelectionIndicator, Tab, TabList, Tabs } from 'react-aria-components';
import { Badge } from '../controls/Badge';
import { IconView } from '../controls/IconView';
import { useLook } from '../theme/look';
import './TabBar.css';
import { useTabs } from './Tabs';

export interface TabBarProps {
  label?: string;
  /** Tabs as wide as their labels, in a bar that scrolls. */
  isScrollable?: boolean;
}

/** Stands in `Tabs`. */
export function TabBar({ label = 'Tabs', isScrollable = false }: TabBarProps) {
  const { id, tabs, selected, onSelect } = useTabs();
  const { indicatorSize } = useLook().tabBar;
  // Tabs name their panels after it, which stand elsewhere.
  const ids = { id };
  const indicator = <SelectionIndicator className="tab-indicator" />;
  return (
    <Tabs selectedKey={selected} onSelectionChange={(key) => onSelect(Number(key))}>
      <TabList {...ids} aria-label={label} className="tab-bar" data-scrollable={isScrollable || undefined}>
        {tabs.map(({ label, icon, badge }, index) => (
          <Tab key={label} id={index} className="ink tab">
            <span className="tab-label">
              {icon && (
                <span className="tab-icon">
                  <IconView icon={icon} />
                  {badge !== undefined && <Badge>{badge}</Badge>}
                </span>
              )}
              {label}
              {indicatorSize === 'label' && indicator}
            </span>
            {indicatorSize === 'tab' && indicator}
          </Tab>
        ))}
      </TabList>
    </Tabs>
  );
}
