// Serves the application from its sources, with the host behind it. Saved files show at once, except those of the host
// and of the demo shop: for them, start it again.
import { install } from './install.mjs';

install();
const { createServer } = await import('vite');
const port = Number(process.env.PORT || 4600);
const vite = await createServer({ server: { middlewareMode: true, hmr: { port: port + 2 } }, appType: 'spa' });
const { run } = await vite.ssrLoadModule('/host/run.ts');
await run(vite.middlewares);
console.log(`All components: http://localhost:${port}/gallery.html`);
