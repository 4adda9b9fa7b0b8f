import type { IncomingMessage, ServerResponse } from 'node:http';
import { type Shop, type UserName, users } from '../Shop';
import { pages, posts, type ShopPost, tips } from '../stock/posts';
import { products } from '../stock/products';
import { pictureAt, postData, productData } from '../stock/storeData';
import { escaped, layout } from './layout';
import { isVideo, uploadedTypes } from './Uploads';

interface Visit {
  site: string;
  shop: Shop;
  password: string;
  form?: FormData;
  /** The path within the shop, with the query. */
  path: string;
}

interface Shown {
  title: string;
  content: string;
}
interface Moved {
  location: string;
  cookie?: string;
}
type Outcome = Shown | Moved | undefined;

interface EditedPost {
  title: string;
  text: string;
}

const field = ({ form }: Visit, name: string) => String(form?.get(name) ?? '');

const tiles = (entries: string[]) => `<ul class="grid">${entries.map((entry) => `<li>${entry}</li>`).join('')}</ul>`;

/** A post of the shop's website, as it was last edited or as the shop came with it. */
function postOf({ shop, site }: Visit, list: ShopPost[], album: string, number: number): EditedPost | undefined {
  const post = list[number - 1];
  if (!post) return undefined;
  const begun = postData(post, number - 1, site, album);
  const text = `<p><img src="${begun.image.src}" alt="" /></p>\n${begun.content.rendered}\n<p><a href="${site}/">Back to the shop</a></p>`;
  return (shop.option(`website_${album}_${number}`, site) as EditedPost) ?? { title: post.title, text };
}

const storefront = ({ site }: Visit): Shown => ({
  title: 'Things for a calm home',
  content: `${tiles(
    products.slice(0, 12).map((product) => {
      const { permalink, name, images, formated_price } = productData(product, { site, platform: 'woocommerce' });
      return `<a href="${permalink}"><img src="${images[0]!.src}" alt="" />${name}</a><br /><span class="quiet">${formated_price}</span>`;
    }),
  )}<h2>From our blog</h2>${tiles(
    posts.slice(0, 6).map((post, index) => {
      const { link, title, image } = postData(post, index, site, 'posts');
      return `<a href="${link}"><img src="${image.src}" alt="" />${title.rendered}</a>`;
    }),
  )}`,
});

function productPage({ site }: Visit, article: string): Outcome {
  const product = products.find((it) => it.article === article);
  if (!product) return undefined;
  const { name, images, description, formated_price } = productData(product, { site, platform: 'woocommerce' });
  return {
    title: name,
    content: `<div class="text"><img src="${images[0]!.src}" alt="" />${description}<p>${formated_price}</p></div>`,
  };
}

function postPage(visit: Visit, album: string, number: string): Outcome {
  const post = postOf(visit, album === 'tips' ? tips : posts, album, Number(number));
  const edit = `<p><a href="${visit.site}/wp-admin/post.php?post=${number}&amp;action=edit">Edit this post</a></p>`;
  return (
    post && {
      title: escaped(post.title),
      content: `<div class="text">${post.text}</div>${album === 'posts' ? edit : ''}`,
    }
  );
}

function plainPage(_visit: Visit, number: string): Outcome {
  const page = pages[Number(number) - 1];
  return page && { title: page.title, content: `<p class="text">${page.text}</p>` };
}

async function mediaLibrary(visit: Visit): Promise<Outcome> {
  const { uploads } = visit.shop;
  const { site } = visit;
  const [chosen, unwanted] = [visit.form?.getAll('file') ?? [], field(visit, 'delete')];
  if (unwanted) await uploads.delete(unwanted);
  const faults: string[] = [];
  for (const file of chosen) {
    const fault = file instanceof File && file.size > 0 && (await uploads.add(file));
    if (fault) faults.push(fault);
  }
  if (visit.form && faults.length === 0) return { location: `${site}/wp-admin/upload.php` };
  const shown = uploads.names.map((name) => {
    const address = pictureAt(site, `uploads/${name}`);

    return `${isVideo(name) ? `<video src="${address}" controls></video>` : `<img src="${address}" alt="" />`}
      <input value="${address}" readonly aria-label="Address of ${name}" />
      <form method="post"><input type="hidden" name="delete" value="${name}" />
        <details><summary class="quiet">Delete</summary><button>Delete for good</button></details></form>`;
  });
  return {
    title: 'Media library',
    content: `${faults.map((fault) => `<p role="status">${escaped(fault)}</p>`).join('')}
      <form method="post" enctype="multipart/form-data">
        <label>Pictures and films<input type="file" name="file" multiple required accept="${uploadedTypes}" /></label>
        <button>Upload</button>
      </form>
      <h2>${shown.length > 0 ? 'Uploaded' : 'Nothing was uploaded yet'}</h2>${tiles(shown)}`,
  };
}

async function postEditor(visit: Visit): Promise<Outcome> {
  const { shop, site, path, form } = visit;
  const number = Number(new URLSearchParams(path.split('?')[1]).get('post'));
  const post = postOf(visit, posts, 'posts', number);
  if (!post) return undefined;
  if (form) {
    // Browsers send the line breaks in a form as "\r\n".
    const edited = { title: field(visit, 'title'), text: field(visit, 'text').replaceAll('\r\n', '\n') };
    await shop.save(`website_posts_${number}`, edited, site);
    return { location: `${site}/posts/${number}/` };
  }
  return {
    title: 'Edit post',
    content: `<form method="post">
      <label>Title<input name="title" value="${escaped(post.title)}" required /></label>
      <label>Text<textarea name="text">\n${escaped(post.text)}</textarea></label>
      <button>Save</button>
    </form>`,
  };
}

async function logIn(visit: Visit): Promise<Outcome> {
  const { site, shop, path, password, form } = visit;
  const user = field(visit, 'log');
  if (Object.hasOwn(users, user) && field(visit, 'pwd') === password) {
    const next = new URLSearchParams(path.split('?')[1]).get('redirect_to') ?? '/';
    return { location: site + (next.startsWith('/') ? next : '/'), cookie: await shop.logIn(user as UserName) };
  }
  return {
    title: 'Log in',
    content: `${form ? '<p role="status">The user or the password is wrong.</p>' : ''}
      <form method="post">
        <label>User<input name="log" autocomplete="username" required /></label>
        <label>Password<input name="pwd" type="password" autocomplete="current-password" required /></label>
        <button>Log in</button>
      </form>`,
  };
}

interface Page {
  path: RegExp;
  show(visit: Visit, ...parts: string[]): Outcome | Promise<Outcome>;
  /** Shows the page only to users who may change the design. */
  forOwner?: true;
}

const website: Page[] = [
  { path: /^\/?$/, show: storefront },
  { path: /^\/product\/([\w-]+)\/?$/, show: productPage },
  { path: /^\/(posts|tips)\/(\d+)\/?$/, show: postPage },
  { path: /^\/(?:page|information)\/(\d+)\/?$/, show: plainPage },
  { path: /^\/find-us$/, show: () => ({ location: 'https://www.openstreetmap.org/' }) },
  { path: /^\/wp-login\.php$/, show: logIn },
  { path: /^\/wp-admin\/?$/, show: ({ site }) => ({ location: `${site}/wp-admin/upload.php` }) },
  { path: /^\/wp-admin\/upload\.php$/, show: mediaLibrary, forOwner: true },
  { path: /^\/wp-admin\/post\.php$/, show: postEditor, forOwner: true },
];

/**
 * The shop's pages have the same origin as this editor, so they may run no scripts, whatever somebody writes into a
 * post.
 */
const headers = {
  'content-type': 'text/html; charset=utf-8',
  'content-security-policy': [
    "default-src 'none'",
    "img-src 'self'",
    "media-src 'self'",
    "style-src 'unsafe-inline'",
    "form-action 'self'",
    "base-uri 'none'",
    "frame-ancestors 'none'",
  ].join('; '),
  'x-frame-options': 'DENY',
};

async function formOf(request: IncomingMessage): Promise<FormData | undefined> {
  if (request.method !== 'POST') return undefined;
  const type = { 'content-type': request.headers['content-type'] ?? '' };
  return new Response(Buffer.concat(await request.toArray()), { headers: type }).formData();
}

/** Answers requests for the pages of the shop's website. Returns false if the path is none of them. */
export async function showWebsite(visit: Visit, request: IncomingMessage, response: ServerResponse): Promise<boolean> {
  const { site, shop, path } = visit;
  const [name = ''] = path.split('?');
  const [, upload] = /^\/pictures\/uploads\/([\w.-]+)$/.exec(name) ?? [];
  if (upload) {
    shop.uploads.send(response, upload);
    return true;
  }
  const page = website.find((it) => it.path.test(name));
  if (!page) return false;

  const user = shop.user(request.headers.cookie);
  const mayEnter = !page.forOwner || (user && user !== 'customer');
  const outcome = mayEnter
    ? await page.show({ ...visit, form: await formOf(request) }, ...page.path.exec(name)!.slice(1))
    : { location: `${site}/wp-login.php?redirect_to=${encodeURIComponent(path)}` };
  if (outcome && 'location' in outcome) {
    const { location, cookie } = outcome;
    response.writeHead(303, { location, ...(cookie && { 'set-cookie': cookie }) }).end();
  } else {
    const { title, content } = outcome ?? { title: 'There is no such page', content: '' };
    response.writeHead(outcome ? 200 : 404, headers).end(layout(site, title, content));
  }
  return true;
}
