import { expect, test } from 'vitest';
import { serveDemoShop } from '../serveDemoShop';

const { address: shop, restart } = await serveDemoShop();

async function visit(path: string, body?: BodyInit, cookie = '') {
  const method = body ? 'POST' : 'GET';
  const response = await fetch(shop + path, { method, body, headers: { cookie }, redirect: 'manual' });
  const { status, headers } = response;
  const bytes = Buffer.from(await response.arrayBuffer());
  return { status, headers, bytes, text: String(bytes), location: headers.get('location') };
}

async function loggedIn(user = 'demo') {
  const { headers } = await visit('/wp-login.php', new URLSearchParams({ log: user, pwd: 'demo' }));
  return headers.get('set-cookie')!.split(';')[0]!;
}

test('only who may change the design gets in, and then where they wanted to go', async () => {
  const { location } = await visit('/wp-admin/upload.php');
  expect(location).toBe(`${shop}/wp-login.php?redirect_to=%2Fwp-admin%2Fupload.php`);
  expect((await visit('/wp-admin/upload.php', undefined, await loggedIn('customer'))).location).toBe(location);
  const form = new URLSearchParams({ log: 'demo', pwd: 'guess' });
  expect((await visit('/wp-login.php', form)).text).toContain('password is wrong');
  form.set('pwd', 'demo');
  expect((await visit(location!.slice(shop.length), form)).location).toBe(`${shop}/wp-admin/upload.php`);
});

test('an uploaded picture is there after a restart, first among those to choose from, until it is deleted', async () => {
  const owner = await loggedIn();
  const bytes = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0, 0xff, 0x0d, 0x0a]);
  const upload = async (name: string) => {
    const form = new FormData();
    form.set('file', new File([bytes], name));
    return visit('/wp-admin/upload.php', form, owner);
  };
  await upload('New Sofa!.PNG');
  expect((await upload('page.html')).text).toContain('page.html is neither a picture nor a film.');
  restart();
  const media = async () => JSON.parse((await visit('/?rest_route=/wp/v2/media&media_type=image&per_page=100')).text);
  const [first] = await media();
  expect(first.source_url).toBe(`${shop}/pictures/uploads/new-sofa-1.png`);
  const picture = await visit('/pictures/uploads/new-sofa-1.png');
  expect([picture.headers.get('content-type'), picture.bytes]).toEqual(['image/png', bytes]);
  await visit('/wp-admin/upload.php', new URLSearchParams({ delete: 'new-sofa-1.png' }), owner);
  expect((await media())[0].source_url).not.toContain('uploads');
  expect((await visit('/pictures/uploads/new-sofa-1.png')).status).toBe(404);
});

test('an edited post is shown as it was written, and its scripts don’t run beside the editor', async () => {
  const text = `<p>5 &lt; 6 &amp; <a href="${shop}/">ours</a></p>\n<script>alert(1)</script>`;
  const form = new URLSearchParams({ title: 'Ours & <yours>', text: text.replace('\n', '\r\n') });
  const { location } = await visit('/wp-admin/post.php?post=2&action=edit', form, await loggedIn());
  const post = await visit(location!.slice(shop.length));
  expect(post.text).toContain(text);
  expect(post.text).toContain('<h1>Ours &#38; &#60;yours&#62;</h1>');
  const policy = post.headers.get('content-security-policy');
  expect(policy).toContain("default-src 'none'");
  expect(policy).not.toContain('script-src');
});

test.each(['/', '/product/monstera/', '/posts/1/', '/tips/1/', '/page/1/', '/information/6'])(
  '%s is there',
  async (path) => {
    expect((await visit(path)).status).toBe(200);
  },
);
