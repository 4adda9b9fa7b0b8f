import { observer } from 'mobx-react-lite';
import { loadDesign } from '../../api/loadDesign';
import { useApp } from '../../app_context/useApp';
import { LoadingNotice } from '../../toolkit/content/LoadingNotice';
import { useToasts } from '../../toolkit/overlays/useToasts';

/** Takes the place of what can only be shown once the design has loaded. */
export const NoDesignYet = observer(function NoDesignYet() {
  const app = useApp();
  const toasts = useToasts();
  const { designProblem } = app.model;
  const tryAgain = () => {
    toasts.dismissResults();
    void loadDesign(app);
  };
  return <LoadingNotice name="design" problem={designProblem} onTryAgain={tryAgain} />;
});
