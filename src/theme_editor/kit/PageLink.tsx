import './PageLink.css';

/** Where the pages are that explanations refer to. All others are only named. */
const addresses: Partial<Record<string, string>> = {
  'M3 guide here': 'https://m3.material.io/components/icon-buttons/overview',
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
