import type { ReactNode } from 'react';
import '../controls/Surface.css';
import './BottomAppBar.css';

export interface BottomAppBarProps {
  /** Icon buttons, and perhaps a floating button. */
  children: ReactNode;
}

export function BottomAppBar({ children }: BottomAppBarProps) {
  return <footer className="surface bottom-app-bar">{children}</footer>;
}
