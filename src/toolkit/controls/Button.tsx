import type { ReactNode } from 'react';
import { Button as Pressable, type ButtonProps as PressableProps } from 'react-aria-components';
import type { Glyph } from '../../catalogues/icons/glyph';
import { IconView } from './IconView';
import './Surface.css';
import './Button.css';

export type ButtonKind = 'elevated' | 'filled' | 'tonal' | 'outlined' | 'text';

export interface ButtonProps extends Omit<PressableProps, 'children' | 'className'> {
  kind?: ButtonKind;
  icon?: Glyph;
  children: ReactNode;
}

export function Button({ kind = 'filled', icon, children, ...button }: ButtonProps) {
  const surface = kind === 'elevated' ? 'surface' : '';
  return (
    <Pressable {...button} className={`ink touch-target button ${kind}-button ${surface}`}>
      <IconView icon={icon} />
      {children}
    </Pressable>
  );
}
