import type { Views } from '../../toolkit/navigation/useViews';

/** Lets the owner log in to the current site. True if they did, and the same design is still open. */
export const openLogin = ({ open }: Views) => open<boolean>(import('./LoginPage').then((it) => <it.LoginPage />));
