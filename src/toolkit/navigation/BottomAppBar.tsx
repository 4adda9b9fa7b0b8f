import type { ReactNode } from 'react';
import '../controls/Surface.css';
import './BottomAppBar.css';

export interface BottomAppBarProps {
  children: ReactNode;
}

export function BottomAppBar({ children }: BottomAppBarProps) {
  return <footer className="surface bottom-app-bar">{children}</footer>;
}
