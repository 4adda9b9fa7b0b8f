import { createRoot } from 'react-dom/client';
import { AppRoot } from './app/AppRoot';
import { StartProblem } from './app/StartProblem';
import { startApp } from './app/startApp';

// The host is asked before anything is drawn. The fonts come meanwhile.
for (const font of ['Editor Icons 0', 'Roboto Variable']) document.fonts.load(`1em "${font}"`).catch(() => {});

const root = createRoot(document.getElementById('root')!);
startApp().then(
  (app) => root.render(<AppRoot app={app} />),
  (error) => root.render(<StartProblem text={error.message} />),
);
