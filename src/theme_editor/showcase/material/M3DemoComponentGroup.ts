import type { ReactNode } from 'react';

export interface M3DemoComponentGroup {
  title: string;
  samples: readonly M3DemoSample[];
}

export interface M3DemoSample {
  title: string;
  /** Tells which components the sample is made of. */
  explanation: string;
  content: ReactNode;
}
