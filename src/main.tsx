import { createRoot } from 'react-dom/client';
import { hostSettings } from './platform/host';
import { siteRequest } from './platform/siteRequest';

async function nameOfDemoShop() {
  const { demoShop } = await hostSettings();
  if (!demoShop) return 'Vantaro';
  const { body } = await siteRequest({ address: `${demoShop}/wp-admin/admin-ajax.php?action=tarnwick-site_details` });
  return JSON.parse(new TextDecoder().decode(body)).name;
}

createRoot(document.getElementById('root')!).render(<h1>{await nameOfDemoShop()}</h1>);
