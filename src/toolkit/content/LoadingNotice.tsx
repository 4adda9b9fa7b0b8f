import { editorIcon } from '../../catalogues/icons/editorIcons';
import { Button } from '../controls/Button';
import { ProgressCircle } from '../controls/ProgressCircle';
import './LoadingNotice.css';
import { Notice } from './Notice';

export interface LoadingNoticeProps {
  /** What is loading, as a noun within a sentence: “design”. */
  name: string;
  /** Why it takes so long. */
  delay?: string;
  /** Why loading failed. Without a problem, the notice shows a progress circle. */
  problem?: string;
  /** Called by the “Try again” button next to a problem. */
  onTryAgain?: () => unknown;
}

/** Takes the place of content that is loading or failed to load. */
export const LoadingNotice = ({ name, delay, problem, onTryAgain }: LoadingNoticeProps) =>
  problem ? (
    <Notice
      icon={editorIcon('cloud_off')}
      title={`The ${name} didn’t load`}
      action={
        <Button kind="tonal" onPress={() => void onTryAgain?.()}>
          Try again
        </Button>
      }
    >
      <span role="alert">{problem}</span>
    </Notice>
  ) : (
    <div className="loading-notice">
      <ProgressCircle label={`Loading the ${name}`} />
      {delay && <p role="status">{delay}</p>}
    </div>
  );
