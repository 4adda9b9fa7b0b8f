import { observer } from 'mobx-react-lite';
import { loadDesign } from '../../api/loadDesign';
import { needsLogin } from '../../api/UnexpectedAnswer';
import { useApp } from '../../app_context/useApp';
import { LoadingNotice } from '../../toolkit/content/LoadingNotice';
import { useToasts } from '../../toolkit/overlays/useToasts';

/** Takes the place of what can only be shown once the design has loaded. */
export const NoDesignYet = observer(function NoDesignYet() {
  const app = useApp();
  const toasts = useToasts();
  const { designProblem, designDelay } = app.model;
  const tryAgain = () => {
    toasts.dismissResults();
    // After a login, the design is on its way already.
    if (app.model.designProblem) void loadDesign(app);
  };
  return (
    <LoadingNotice
      name="design"
      title={needsLogin(designProblem) ? 'Your design is waiting' : undefined}
      delay={designDelay}
      problem={designProblem}
      onTryAgain={tryAgain}
    />
  );
});
