import type { M3DemoComponentGroup } from '../M3DemoComponentGroup';

export const m3DemoNavigationGroup: M3DemoComponentGroup = { title: 'Navigation', samples: [] };
