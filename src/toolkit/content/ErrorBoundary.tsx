import { Component, type ReactNode } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { Button } from '../controls/Button';
import { IconView } from '../controls/IconView';
import { AsInEditor } from '../theme/AsInEditor';
import './ErrorBoundary.css';

export interface ErrorBoundaryProps {
  /** Names the failed view in the message, as in “Banner slider can’t be shown”. */
  name: string;
  children: ReactNode;
}

/** Shows a message in place of a view that throws, so that the rest of the page keeps working. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <div className="error-notice" role="alert">
        <IconView icon={editorIcon('info_outline')} />
        <span>{this.props.name} can’t be shown.</span>
        <AsInEditor>
          <Button kind="text" onPress={() => this.setState({ hasFailed: false })}>
            Try again
          </Button>
        </AsInEditor>
      </div>
    );
  }
}
