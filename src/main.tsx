import { createRoot } from 'react-dom/client';
import { AppRoot } from './app/AppRoot';
import { StartProblem } from './app/StartProblem';
import { startApp } from './app/startApp';

const root = createRoot(document.getElementById('root')!);
startApp().then(
  (app) => root.render(<AppRoot app={app} />),
  (error) => root.render(<StartProblem text={error.message} />),
);
