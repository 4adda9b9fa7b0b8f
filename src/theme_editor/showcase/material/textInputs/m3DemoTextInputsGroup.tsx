import type { M3DemoComponentGroup } from '../M3DemoComponentGroup';

export const m3DemoTextInputsGroup: M3DemoComponentGroup = { title: 'Text inputs', samples: [] };
