import type { Views } from '../../toolkit/navigation/useViews';

export const openAddSite = ({ open }: Views) => open(import('./AddSitePage').then((it) => <it.AddSitePage />));
