/**
 * Describes the application for a phone's home screen. `start_url` holds the access key, since there an iPhone doesn't
 * share the browser's cookies.
 */
export const appManifest = (key: string | null) => ({
  name: 'Vantaro',
  id: '/',
  start_url: key === null ? '/' : `/#key=${key}`,
  display: 'standalone',
  icons: [{ src: '/icon.png', type: 'image/png', sizes: '512x512', purpose: 'any maskable' }],
});
