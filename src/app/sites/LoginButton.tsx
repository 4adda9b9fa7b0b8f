import { Button } from '../../toolkit/controls/Button';
import { useLogin } from './useLogin';

/** Lets the owner log in. `onLogin` goes on in the same design. */
export function LoginButton({ onLogin }: { onLogin?: () => unknown }) {
  const logIn = useLogin();
  return (
    <Button kind="tonal" onPress={async () => (await logIn()) && onLogin?.()}>
      Login
    </Button>
  );
}
