import { needsLogin } from '../../api/UnexpectedAnswer';
import { type RetryButtonProps, TryAgainButton } from '../../toolkit/content/RetryButton';
import { Button } from '../../toolkit/controls/Button';
import { useViews } from '../../toolkit/navigation/useViews';
import { openLogin } from './openLogin';

/** Offers a login, and then tries again, where the site has refused something for want of one. */
export function RetryButton(props: RetryButtonProps) {
  const views = useViews();
  const { problem, kind, onRetry } = props;
  if (!needsLogin(problem)) return <TryAgainButton {...props} />;
  return (
    <Button kind={kind} onPress={async () => (await openLogin(views)) && onRetry()}>
      Login
    </Button>
  );
}
