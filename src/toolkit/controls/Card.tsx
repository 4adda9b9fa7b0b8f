import type { CSSProperties, ReactNode } from 'react';
import { Button } from 'react-aria-components';
import './Surface.css';
import './Card.css';

export interface CardProps {
  kind?: 'elevated' | 'filled' | 'outlined';
  /** Makes the whole card a button, which must not contain other controls. */
  onPress?: () => void;
  label?: string;
  style?: CSSProperties;
  children: ReactNode;
}

export function Card({ kind = 'elevated', onPress, label, style, children }: CardProps) {
  const className = `surface card ${kind}-card`;
  if (!onPress) {
    return (
      <div className={className} style={style}>
        {children}
      </div>
    );
  }
  return (
    <Button aria-label={label} onPress={onPress} className={`ink ${className}`} style={style}>
      {children}
    </Button>
  );
}
