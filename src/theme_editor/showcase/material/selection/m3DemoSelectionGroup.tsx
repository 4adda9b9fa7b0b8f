import type { M3DemoComponentGroup } from '../M3DemoComponentGroup';

export const m3DemoSelectionGroup: M3DemoComponentGroup = { title: 'Selection', samples: [] };
