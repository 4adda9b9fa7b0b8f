import type { ReactNode } from 'react';
import './Avatar.css';

export interface AvatarProps {
  size?: number;
  color?: string;
  children?: ReactNode;
}

export function Avatar({ size = 40, color, children }: AvatarProps) {
  return (
    <span className="avatar" style={{ width: size, height: size, background: color }}>
      {children}
    </span>
  );
}
