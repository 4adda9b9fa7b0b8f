import { createRoot } from 'react-dom/client';
import { AppRoot } from './app/AppRoot';
import { startApp } from './app/startApp';

createRoot(document.getElementById('root')!).render(<AppRoot app={await startApp()} />);
