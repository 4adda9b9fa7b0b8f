import { createRoot } from 'react-dom/client';
import { AppRoot } from './app/AppRoot';
import { StartProblem } from './app/StartProblem';
import { startApp } from './app/startApp';

const root = createRoot(document.getElementById('root')!);

function start() {
  // The host is asked before anything is drawn. The fonts come meanwhile.
  for (const font of ['First Icons 0', 'Roboto Variable']) document.fonts.load(`1em "${font}"`).catch(() => {});
  startApp().then(
    (app) => root.render(<AppRoot app={app} />),
    (error) => root.render(<StartProblem text={error.message} />),
  );
}
// Chromium looks up which line each request comes from. While this file still runs, it would have to read all of it again.
queueMicrotask(start);
