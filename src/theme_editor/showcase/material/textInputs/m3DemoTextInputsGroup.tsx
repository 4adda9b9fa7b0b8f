/*
 * Gathers the text input samples, a single one so far, into a group for the demo page.
 */
import type { M3DemoComponentGroup } from '../M3DemoComponentGroup';
import { M3TextFields } from './M3TextFields';

export const m3DemoTextInputsGroup: M3DemoComponentGroup = {
  title: 'Text inputs',
  samples: [
    {
      title: 'Text fields',
      explanation: 'Use TextField with different InputDecoration',
      content: <M3TextFields />,
    },
  ],
};
