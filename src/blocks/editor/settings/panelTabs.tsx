import type { Panel } from '../../../editor_kit/Panel';
import { PanelRows } from '../../../editor_kit/PanelRows';
import type { Tab } from '../../../toolkit/navigation/Tabs';

/** A tab for each panel, named by its key. All edit the same record. */
export const panelTabs = <Edited extends object>(panels: Record<string, Panel<Edited>>, record: Edited): Tab[] =>
  Object.entries(panels).map(([label, panel]) => ({
    label,
    content: <PanelRows panel={panel} record={record} />,
  }));
