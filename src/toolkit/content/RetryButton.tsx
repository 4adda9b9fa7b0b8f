import { type ComponentType, createContext } from 'react';
import { Button, type ButtonProps } from '../controls/Button';

export interface RetryButtonProps extends Pick<ButtonProps, 'kind' | 'isPending'> {
  problem: Error;
  onRetry: () => unknown;
}

export const TryAgainButton = ({ problem: _, onRetry, ...button }: RetryButtonProps) => (
  <Button {...button} onPress={() => void onRetry()}>
    Try again
  </Button>
);

/** The button beside a problem. An application can offer what has to be done before another try, such as a login. */
export const RetryButtonContext = createContext<ComponentType<RetryButtonProps>>(TryAgainButton);
