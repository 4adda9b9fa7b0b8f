import { useContext } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { ProgressCircle } from '../controls/ProgressCircle';
import './LoadingNotice.css';
import { Notice } from './Notice';
import { RetryButtonContext } from './RetryButton';

export interface LoadingNoticeProps {
  /** What is loading, as a noun within a sentence: “design”. */
  name: string;
  /** Why it takes so long. */
  delay?: string;
  /** Why loading failed. Without a problem, the notice shows a progress circle. */
  problem?: Error | null;
  /** Says in other words that loading failed. */
  title?: string;
  /** Called by the “Try again” button next to a problem. */
  onTryAgain?: () => unknown;
}

/** Takes the place of content that is loading or failed to load. */
export function LoadingNotice({ name, delay, problem, title, onTryAgain = () => {} }: LoadingNoticeProps) {
  const RetryButton = useContext(RetryButtonContext);
  return problem ? (
    <Notice
      icon={editorIcon('cloud_off')}
      title={title ?? `The ${name} didn’t load`}
      action={<RetryButton kind="tonal" problem={problem} onRetry={onTryAgain} />}
    >
      <span role="alert">{problem.message}</span>
    </Notice>
  ) : (
    <div className="loading-notice">
      <ProgressCircle label={`Loading the ${name}`} />
      {delay && <p role="status">{delay}</p>}
    </div>
  );
}
