import react from '@vitejs/plugin-react';
import { defineConfig } from 'vitest/config';

const dist = process.env.BUILD_DIR ?? 'dist';

/** `vite build` makes the application; `vite build --mode gallery` the page of all components, which users never get. */
export default defineConfig(({ mode }) => ({
  plugins: [react()],
  build: {
    outDir: mode === 'gallery' ? `${dist}/gallery` : `${dist}/app`,
    emptyOutDir: true,
    target: 'es2023',
    // The content security policy allows fonts and scripts from files only.
    assetsInlineLimit: 0,
    rolldownOptions: { input: mode === 'gallery' ? 'gallery.html' : 'index.html' },
    chunkSizeWarningLimit: 1000,
  },
  test: {
    include: ['{src,host,demo_shop,scripts}/**/*.test.{ts,tsx}'],
    server: { deps: { inline: ['@material/material-color-utilities'] } },
  },
}));
