import type { CSSProperties, ReactNode } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { IconButton } from '../controls/IconButton';
import '../controls/Surface.css';
import './AppBar.css';
import { usePages } from './usePages';

export interface AppBarProps {
  /** A text, or a search field in its place. */
  title?: ReactNode;
  /** Before the title. A page that was opened has its way back there when this is left out. */
  leading?: ReactNode;
  actions?: ReactNode;
  /** Under the title, as a tab bar is. */
  bottom?: ReactNode;
  /** CSS colours in place of the theme's. */
  color?: string;
  iconColor?: string;
}

export function AppBar({ bottom, color, iconColor, ...row }: AppBarProps) {
  return (
    <header className="surface app-bar" style={barColors(color, iconColor)}>
      <AppBarRow {...row} />
      {bottom}
    </header>
  );
}

export const barColors = (color?: string, iconColor?: string) =>
  ({ '--fill': color, '--app-bar-icons': iconColor, '--app-bar-action-icons': iconColor }) as CSSProperties;

export function AppBarRow({ title, leading = <BackButton />, actions }: AppBarProps) {
  return (
    <div className="app-bar-row">
      {leading}
      <div className="app-bar-title">{typeof title === 'string' ? <h1>{title}</h1> : title}</div>
      {actions && <div className="app-bar-actions">{actions}</div>}
    </div>
  );
}

/** The visible way back; an application's first page has none. */
function BackButton() {
  const { canGoBack, close } = usePages();
  return canGoBack && <IconButton label="Back" icon={editorIcon('arrow_back')} onPress={() => close()} />;
}
