import { connectDemoShop } from '../../api/connectDemoShop';
import { loadDesign } from '../../api/loadDesign';
import { useApp } from '../../app_context/useApp';
import { useViews } from '../../toolkit/navigation/useViews';
import { leaveDesign } from '../leaveDesign';
import { selectedTab } from '../selectedTab';

/**
 * Returns a function that brings back the demo shop and shows its home page; null if the owner has it. Call this in an
 * observer.
 */
export function useAddDemoShop() {
  const app = useApp();
  const views = useViews();
  const { demoShop } = app.services;
  if (!demoShop || app.model.sites.some(({ url }) => url === demoShop)) return null;
  return async () => {
    if (!(await leaveDesign(app, views))) return;
    await connectDemoShop(app, 'owner');
    void loadDesign(app);
    selectedTab.set(0);
    views.closeAll();
  };
}
