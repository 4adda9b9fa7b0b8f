import './PageLink.css';

/** The pages that explanations refer to, and where they are. One without an address is only named. */
const addresses = {
  'Material 3 design guide': null,
  'specification of NavigationDrawer': null,
  'issue #91772': null,
  'issue #117082': null,
  'issue #118063': null,
  'issue #123380': null,
  'issue #123507': null,
  'issue #123943': null,
  'FIX PR #117082': null,
  'FIX PR #119690': null,
} satisfies Record<string, string | null>;

export function PageLink({ to }: { to: keyof typeof addresses }) {
  const address: string | null = addresses[to];
  if (!address) return to;
  return (
    <a href={address} target="_blank" rel="noreferrer" className="page-link">
      {to}
    </a>
  );
}
