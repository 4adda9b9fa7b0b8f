import { createRoot } from 'react-dom/client';
import { AppRoot } from './app/AppRoot';
import { StartProblem } from './app/StartProblem';
import { startApp } from './app/startApp';

const root = createRoot(document.getElementById('root')!);

function start() {
  startApp().then(
    (app) => root.render(<AppRoot app={app} />),
    (error) => root.render(<StartProblem text={error.message} />),
  );
  // Else they would be asked for only when something is drawn.
  for (const font of ['First Icons 0', 'Roboto Variable']) document.fonts.load(`1em "${font}"`).catch(() => {});
}
// Chromium looks up which line each request comes from. While this file still runs, it would have to read all of it again.
queueMicrotask(start);
