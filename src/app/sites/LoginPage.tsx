import { useState } from 'react';
import { type Credentials, logIn } from '../../api/logIn';
import { useApp } from '../../app_context/useApp';
import { Button } from '../../toolkit/controls/Button';
import { TextField } from '../../toolkit/controls/TextField';
import { useViews } from '../../toolkit/navigation/useViews';
import { SiteForm } from './SiteForm';

const missing = { username: 'Please enter username', password: 'Please enter password' };

/** Closes with true when the owner is logged in. */
export function LoginPage() {
  const app = useApp();
  const { close } = useViews();
  const { url } = app.model.currentSite;
  const { demoShop, demoPassword } = app.services;
  // Nobody can know the demo shop's, so they stand there.
  const [credentials, setCredentials] = useState<Credentials>(
    url === demoShop ? { username: 'demo', password: demoPassword } : { username: '', password: '' },
  );
  const [isChecked, setChecked] = useState(false);
  const [isBusy, setBusy] = useState(false);

  const submit = async () => {
    setChecked(true);
    if (!credentials.username || !credentials.password || isBusy) return;
    setBusy(true);
    const isLoggedIn = await logIn(app, credentials);
    if (isLoggedIn) close(true);
    else setBusy(false);
  };
  const field = (name: keyof Credentials) => ({
    name,
    value: credentials[name],
    error: isChecked && !credentials[name] ? missing[name] : undefined,
    onChange: (text: string) => setCredentials({ ...credentials, [name]: text }),
  });

  return (
    <SiteForm title="Login" onSubmit={submit}>
      <h2>LOGIN INTO {url}</h2>
      <TextField {...field('username')} label="Username" autoComplete="username" autoFocus />
      <TextField {...field('password')} label="Password" type="password" autoComplete="current-password" />
      <Button type="submit" isDisabled={isBusy}>
        Login
      </Button>
      <p>Login as administrator or editor or vendor</p>
    </SiteForm>
  );
}
