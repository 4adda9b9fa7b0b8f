const style = `
  :root { color-scheme: light dark; --line: light-dark(#ddd6cc, #4a4540); --quiet: light-dark(#6b635a, #b5aca2);
    --accent: light-dark(#8a4b2a, #f0b08c); }
  * { box-sizing: border-box; }
  body { margin: 0; color: light-dark(#2b2622, #ece5dd); background: light-dark(#fbf8f4, #1d1a18);
    font: 16px / 1.55 system-ui, sans-serif; }
  header, main, footer { max-width: 1080px; margin: 0 auto; padding: 16px; }
  header { display: flex; flex-wrap: wrap; align-items: baseline; gap: 4px 20px; border-bottom: 1px solid var(--line); }
  header strong { margin-inline-end: auto; font-size: 20px; }
  footer { display: flex; flex-wrap: wrap; gap: 4px 20px; margin-top: 32px; border-top: 1px solid var(--line); font-size: 14px; }
  a { color: var(--accent); }
  header a, .grid a { color: inherit; text-decoration: none; }
  a:hover { text-decoration: underline; }
  h1 { margin: 16px 0; font-size: 28px; line-height: 1.25; }
  h2 { margin: 32px 0 12px; font-size: 20px; }
  img, video { display: block; max-width: 100%; border-radius: 12px; }
  .grid { display: grid; grid-template-columns: repeat(auto-fill, minmax(min(160px, 44vw), 1fr)); gap: 16px; padding: 0; margin: 0;
    list-style: none; }
  .grid img, .grid video { width: 100%; aspect-ratio: 1; margin-bottom: 8px; object-fit: cover; background: var(--line); }
  .quiet { color: var(--quiet); font-size: 14px; }
  .text { max-width: 640px; }
  form { display: grid; gap: 12px; max-width: 640px; }
  .grid form { margin-top: 8px; }
  label { display: grid; gap: 4px; font-weight: 600; }
  input, textarea { width: 100%; padding: 10px 12px; border: 1px solid var(--line); border-radius: 8px; color: inherit;
    background: light-dark(#fff, #2a2623); font: inherit; font-weight: 400; }
  textarea { min-height: 280px; font-family: ui-monospace, monospace; font-size: 14px; }
  button { justify-self: start; padding: 10px 20px; border: 0; border-radius: 8px; color: light-dark(#fff, #2b1a10);
    background: var(--accent); font: inherit; font-weight: 600; cursor: pointer; }
  summary { cursor: pointer; }
  summary ~ button { margin-top: 8px; }
  [role=status] { padding: 10px 14px; border-radius: 8px; background: light-dark(#f1e3d6, #3a2d24); }
`;

export const escaped = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** A whole page of the shop's website. `title` and `content` are HTML, so other texts must be escaped first. */
export const layout = (site: string, title: string, content: string) => `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>${title} – Demo Shop</title>
    <style>${style}</style>
  </head>
  <body>
    <header>
      <strong><a href="${site}/">Demo Shop</a></strong>
      <a href="${site}/wp-admin/upload.php">Media</a>
      <a href="${site}/wp-admin/post.php?post=1&amp;action=edit">Edit a post</a>
    </header>
    <main>
      <h1>${title}</h1>
      ${content}
    </main>
    <footer>
      <a href="${site}/page/1/">About us</a>
      <a href="${site}/page/2/">Delivery</a>
      <a href="https://www.example.com/">Our maker</a>
      <a href="${site}/find-us">Find us on the map</a>
    </footer>
  </body>
</html>
`;
