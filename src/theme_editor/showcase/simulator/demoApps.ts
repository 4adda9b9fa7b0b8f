import type { ComponentType } from 'react';
import type { ThemeViewProps } from '../../kit/ThemePanel';

export interface DemoAppEntry {
  label: string;
  /** Each app's code comes when it is first seen. */
  load: () => Promise<ComponentType<ThemeViewProps>>;
}

/** The device remembers an app by its place, so the order is final. */
export const demoApps: readonly DemoAppEntry[] = [
  {
    label: 'Widgets',
    load: async () => (await import('../components/ThemedComponentsPage')).ThemedComponentsPage,
  },
  { label: 'Material', load: async () => (await import('../material/Material3DemoPage')).Material3DemoPage },
  { label: 'Login', load: async () => (await import('../login/LoginDemoPage')).LoginDemoPage },
  { label: 'Shop', load: async () => (await import('../shop/ShopDemoPage')).ShopDemoPage },
  { label: 'Undraw', load: async () => (await import('../illustrations/IllustrationsDemoPage')).IllustrationsDemoPage },
];
