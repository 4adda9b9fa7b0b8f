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
  // Loads the fonts early. Otherwise the browser requests them only when it draws text with them.
  for (const font of ['First Icons 0', 'Roboto Variable']) document.fonts.load(`1em "${font}"`).catch(() => {});
}
// Chromium looks up the line that sent each request. While this file runs, that would mean reading all of it again.
queueMicrotask(start);
