import type { M3DemoComponentGroup } from '../M3DemoComponentGroup';

export const m3DemoActionsGroup: M3DemoComponentGroup = { title: 'Actions', samples: [] };
