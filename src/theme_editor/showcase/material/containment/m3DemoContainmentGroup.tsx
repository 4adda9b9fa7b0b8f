import type { M3DemoComponentGroup } from '../M3DemoComponentGroup';

export const m3DemoContainmentGroup: M3DemoComponentGroup = { title: 'Containment', samples: [] };
