import { logIn, neededRole } from '../../api/logIn';
import { useApp } from '../../app_context/useApp';
import { TextField } from '../../toolkit/controls/TextField';
import { useViews } from '../../toolkit/navigation/useViews';
import { SiteForm } from './SiteForm';

/** Logs in to the current site. The page closes with true if the same design is open after that. */
export function LoginPage() {
  const app = useApp();
  const { close, closeAll } = useViews();
  const { url } = app.model.currentSite;
  const { demoShop, demoPassword } = app.services;
  return (
    <SiteForm
      title="Login"
      // Nobody can know the demo shop's username and password, so they are filled in.
      entered={url === demoShop ? { username: 'demo', password: demoPassword } : { username: '', password: '' }}
      submitLabel="Login"
      note={neededRole}
      onSubmit={async (credentials) => {
        const { design } = app.model;
        const isLoggedIn = await logIn(app, credentials);
        if (isLoggedIn && design === app.model.design) close(true);
        // Open pages still show the previous design, and further changes in them would be lost.
        else if (isLoggedIn) closeAll();
        return isLoggedIn;
      }}
    >
      {(field) => (
        <>
          <h2>LOGIN INTO {url}</h2>
          <TextField {...field('username')} label="Username" autoComplete="username" isVerbatim autoFocus />
          <TextField {...field('password')} label="Password" type="password" autoComplete="current-password" />
        </>
      )}
    </SiteForm>
  );
}
