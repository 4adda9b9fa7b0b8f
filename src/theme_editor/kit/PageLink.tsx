import './PageLink.css';

/** Addresses of pages that explanations mention. Pages without an address appear as plain text. */
const addresses: Partial<Record<string, string>> = {
  'M3 guide here': 'https://m3.material.io/components/icon-buttons/overview',
  'material-color-utilities': 'https://github.com/material-foundation/material-color-utilities',
};

export function PageLink({ to }: { to: string }) {
  const address = addresses[to];
  if (!address) return to;
  return (
    <a href={address} target="_blank" rel="noreferrer" className="page-link">
      {to}
    </a>
  );
}
