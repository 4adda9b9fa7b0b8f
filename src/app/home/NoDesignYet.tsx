import { observer } from 'mobx-react-lite';
import { loadDesign } from '../../api/loadDesign';
import { useApp } from '../../app_context/useApp';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { LoadingNotice } from '../../toolkit/content/LoadingNotice';
import { Notice } from '../../toolkit/content/Notice';
import { useToasts } from '../../toolkit/overlays/useToasts';
import { LoginButton } from '../sites/LoginButton';

/** Takes the place of what can only be shown once the design has loaded. */
export const NoDesignYet = observer(function NoDesignYet() {
  const app = useApp();
  const toasts = useToasts();
  const { designProblem, designDelay, isUserKnown } = app.model;
  const tryAgain = () => {
    toasts.dismissResults();
    void loadDesign(app);
  };
  if (!designProblem || !isUserKnown)
    return <LoadingNotice name="design" delay={designDelay} problem={designProblem} onTryAgain={tryAgain} />;
  return (
    <Notice icon={editorIcon('key')} title="Your design is waiting" action={<LoginButton />}>
      {designProblem}
    </Notice>
  );
});
