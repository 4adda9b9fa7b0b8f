import { observer } from 'mobx-react-lite';
import { useContext } from 'react';
import { connectDemoShop } from '../../api/connectDemoShop';
import { loadDesign } from '../../api/loadDesign';
import { useApp } from '../../app_context/useApp';
import { Button } from '../../toolkit/controls/Button';
import { StackContext, useViews } from '../../toolkit/navigation/useViews';
import { leaveDesign } from '../leaveDesign';
import { selectedTab } from '../selectedTab';

/** Brings back the demo shop after its owner has removed it, and shows its home page. */
export const DemoShopButton = observer(function DemoShopButton() {
  const app = useApp();
  const views = useViews();
  const stack = useContext(StackContext);
  const { demoShop } = app.services;
  if (!demoShop || app.model.sites.some(({ url }) => url === demoShop)) return null;
  const add = async () => {
    if (!(await leaveDesign(app, views))) return;
    await connectDemoShop(app, 'owner');
    void loadDesign(app);
    selectedTab.set(0);
    stack?.closeAll();
  };
  return (
    <Button kind="text" onPress={add}>
      Add the demo shop
    </Button>
  );
});
