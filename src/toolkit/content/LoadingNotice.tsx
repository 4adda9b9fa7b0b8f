import { editorIcon } from '../../catalogues/icons/editorIcons';
import { Button } from '../controls/Button';
import { ProgressCircle } from '../controls/ProgressCircle';
import './LoadingNotice.css';
import { Notice } from './Notice';

export interface LoadingNoticeProps {
  /** What will be there, as it stands in a sentence: "design". */
  name: string;
  /** Why it hasn't come. */
  problem?: string;
  /** What "Try again" does, which stands beside a problem. */
  onTryAgain?: () => unknown;
}

/** Stands in the place of something that is on its way. */
export const LoadingNotice = ({ name, problem, onTryAgain }: LoadingNoticeProps) =>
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
    </div>
  );
