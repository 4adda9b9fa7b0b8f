import { PAGE_SCRIPT } from './preparePage';

const style = `
  :root { color-scheme: light dark; }
  body { display: grid; place-content: center; justify-items: center; gap: 8px; min-height: 90vh; margin: 24px;
    color: light-dark(#1c1b1e, #e6e1e6); background: light-dark(#fdfcfe, #171719);
    font: 16px / 1.5 system-ui, sans-serif; text-align: center; }
  h1 { margin: 0; font-size: 22px; font-weight: 500; line-height: 1.3; }
  p { max-width: 480px; margin: 0; overflow-wrap: anywhere; color: light-dark(#49454e, #cac4cf); }
  nav { display: flex; flex-wrap: wrap; justify-content: center; gap: 12px; margin-top: 16px; }
  a { padding: 10px 24px; border-radius: 24px; font-weight: 500; text-decoration: none; cursor: pointer;
    color: light-dark(#6750a4, #d0bcff); box-shadow: inset 0 0 0 1px light-dark(#7a757f, #948f99); }
  a:first-child { color: light-dark(#fff, #381e72); background: light-dark(#6750a4, #d0bcff); box-shadow: none; }
  a:focus-visible { outline: 3px solid light-dark(#6750a4, #d0bcff); outline-offset: 2px; }
`;

const escaped = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

export interface Shown {
  title: string;
  text?: string;
  /** Where the shop's page can be opened outside the editor. */
  address?: string;
  canTryAgain?: boolean;
}

/** A message that the frame shows when there is no page of the shop to show. */
export const hostPage = ({ title, text, address, canTryAgain }: Shown) => `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>${escaped(title)}</title>
    <style>${style}</style>
    <script src="${PAGE_SCRIPT}"></script>
  </head>
  <body>
    <h1>${escaped(title)}</h1>
    ${text ? `<p>${escaped(text)}</p>` : ''}
    <nav>
      ${canTryAgain ? '<a href="" onclick="location.reload(); return false">Try again</a>' : ''}
      ${address ? `<a href="${escaped(address)}" target="_blank" rel="noopener noreferrer">Open in a new tab</a>` : ''}
    </nav>
  </body>
</html>
`;
