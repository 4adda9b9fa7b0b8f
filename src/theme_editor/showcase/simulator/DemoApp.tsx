import { type ComponentType, memo, useEffect, useState } from 'react';
import { problemText } from '../../../api/withProgress';
import { Awaited } from '../../../toolkit/content/Awaited';
import type { ThemeViewProps } from '../../kit/ThemePanel';
import type { DemoAppEntry } from './demoApps';

type DemoAppProps = Pick<DemoAppEntry, 'load'> & ThemeViewProps;

/** Isn't drawn anew while the device around it grows. */
export const DemoApp = memo(function DemoApp({ load, store }: DemoAppProps) {
  const [App, setApp] = useState<ComponentType<ThemeViewProps>>();
  const [problem, setProblem] = useState<string>();
  const start = () => {
    setProblem(undefined);
    load().then(
      (app) => setApp(() => app),
      (error) => setProblem(problemText(error)),
    );
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: an app starts once
  useEffect(start, []);
  return App ? <App store={store} /> : <Awaited name="app" problem={problem} onTryAgain={start} />;
});
