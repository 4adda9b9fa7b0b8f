import type { ReactNode } from 'react';

/** Components that serve one purpose, in the order in which they are shown. */
export interface M3DemoComponentGroup {
  title: string;
  samples: readonly M3DemoSample[];
}

export interface M3DemoSample {
  title: string;
  /** Names the components to use. */
  explanation: string;
  /** The live components. */
  content: ReactNode;
}
