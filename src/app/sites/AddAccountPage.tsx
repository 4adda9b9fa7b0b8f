import { useEffect, useRef, useState } from 'react';
import { findSite, siteAddressProblem } from '../../api/findSite';
import { loadDesign } from '../../api/loadDesign';
import { connectSite } from '../../api/sites';
import { useApp } from '../../app_context/useApp';
import { type Platform, site } from '../../model/site';
import { Button } from '../../toolkit/controls/Button';
import { RadioGroup } from '../../toolkit/controls/RadioGroup';
import { RadioTile } from '../../toolkit/controls/RadioTile';
import { TextField } from '../../toolkit/controls/TextField';
import { useViews } from '../../toolkit/navigation/useViews';
import { leaveDesign } from '../leaveDesign';
import { SiteForm } from './SiteForm';

const platforms: readonly [Platform, string][] = [
  ['woocommerce', 'WooCommerce'],
  ['odoo', 'odoo'],
  ['wordPressBlog', 'WordPress Blog'],
  ['opencart', 'Opencart'],
];

const beginning = 'https://';

/** The beginning alone is no address, and one that was pasted behind it brings its own. */
const addressFrom = (typed: string) =>
  typed
    .trim()
    .replace(/^https:\/\/(?=$|\w+:\/\/)/, '')
    .replace(/\/$/, '');

/** Closes with true when a site was added, which then is the current one. */
export function AddAccountPage() {
  const app = useApp();
  const views = useViews();
  const [typed, setTyped] = useState(beginning);
  const [type, setType] = useState<Platform>('woocommerce');
  const [problem, setProblem] = useState<string>();
  const [isBusy, setBusy] = useState(false);
  // Who leaves while a slow site is asked doesn't want it any more.
  const isOpen = useRef(true);
  useEffect(
    () => () => {
      isOpen.current = false;
    },
    [],
  );

  const submit = async () => {
    const url = addressFrom(typed);
    const wrong = siteAddressProblem(url);
    setProblem(wrong);
    if (wrong || isBusy) return;
    setBusy(true);
    const found = await findSite(app, site.make({ url, type }));
    // After a success it stays busy: the second click of a double click would add the site again.
    if (!found || !isOpen.current || !(await leaveDesign(app, views))) return setBusy(false);
    connectSite(app, found);
    void loadDesign(app);
    views.close(true);
  };

  return (
    <SiteForm title="Add Account" onSubmit={submit}>
      <TextField
        label="Site Url"
        hint="https://www.example.com"
        type="url"
        inputMode="url"
        autoComplete="url"
        autoFocus
        value={typed}
        error={problem}
        onChange={(text) => {
          setTyped(text);
          setProblem(undefined);
        }}
      />
      <RadioGroup label="Platform" value={type} onChange={setType}>
        {platforms.map(([value, label]) => (
          <RadioTile key={value} value={value} title={label} />
        ))}
      </RadioGroup>
      <Button type="submit" isDisabled={isBusy}>
        Add Account
      </Button>
    </SiteForm>
  );
}
