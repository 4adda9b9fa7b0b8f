import { expect, test } from './browserTest';

test('a test has a shop of its own, logged in, which behaves as it is told', async ({ shop, request }) => {
  const ask = (operation: string, body = '') =>
    request.post('/api/request', {
      data: { address: `${shop.address}/wp-admin/admin-ajax.php?action=tarnwick-${operation}`, method: 'POST', body },
    });
  expect(await (await ask('design_app_details')).text()).toContain('"role":"administrator"');
  await ask('save_options', JSON.stringify({ option: 'lumeno_blocks', data: '[{"id":5}]' }));
  expect(await shop.saved('lumeno_blocks')).toEqual([{ id: 5 }]);

  await shop.injectFaults({ pages: 'silent', groups: 'redirect' });
  expect(await (await ask('pages')).json()).toEqual({ failure: 'timedOut' });
  expect(await (await ask('groups')).text()).toContain(`"address":"${shop.address}/moved/`);
});
