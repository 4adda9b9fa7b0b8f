/**
 * How the application stands on a home screen. There an iPhone gives it a storage of its own, without the cookies of the
 * browser that it was added from, so its first address brings the key along.
 */
export const appManifest = (key: string | null) => ({
  name: 'Vantaro',
  id: '/',
  start_url: key === null ? '/' : `/#key=${key}`,
  display: 'standalone',
  icons: [{ src: '/icon.png', type: 'image/png', sizes: '512x512', purpose: 'any maskable' }],
});
