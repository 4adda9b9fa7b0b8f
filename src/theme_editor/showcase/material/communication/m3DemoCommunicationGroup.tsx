import type { M3DemoComponentGroup } from '../M3DemoComponentGroup';

export const m3DemoCommunicationGroup: M3DemoComponentGroup = { title: 'Communication', samples: [] };
