import { type CSSProperties, createContext, type ReactNode, useContext } from 'react';
import '../controls/Surface.css';
import './AppBar.css';

/** The buttons of the page around the bar: the way back, and the drawer's. */
export const LeadingContext = createContext<ReactNode>(null);

export interface AppBarProps {
  /** A text, or a search field in its place. */
  title?: ReactNode;
  /** In small letters under a title that is a text. */
  subtitle?: string;
  /** In the middle of the bar, as long as the buttons leave it there. */
  isCentered?: boolean;
  /** Before the title, in place of the buttons that the page has there by itself. */
  leading?: ReactNode;
  actions?: ReactNode;
  /** Under the title, as a tab bar is. */
  bottom?: ReactNode;
  /** For a bar without a page, which would tell it that its content lies under the bar. */
  isScrolled?: boolean;
  /** CSS colours in place of the theme's. */
  color?: string;
  iconColor?: string;
}

export function AppBar({ bottom, isScrolled, color, iconColor, ...row }: AppBarProps) {
  return (
    <header className="surface app-bar" data-scrolled={isScrolled || undefined} style={barColors(color, iconColor)}>
      <AppBarRow {...row} />
      {bottom}
    </header>
  );
}

export const barColors = (color?: string, iconColor?: string) =>
  ({ '--fill': color, '--app-bar-icons': iconColor, '--app-bar-action-icons': iconColor }) as CSSProperties;

export function AppBarRow({ title, subtitle, isCentered = false, leading, actions }: AppBarProps) {
  const pageButtons = useContext(LeadingContext);
  const before = leading === undefined ? pageButtons : leading;
  return (
    <div className="app-bar-row" data-centered={isCentered || undefined}>
      {isCentered ? <div className="app-bar-leading">{before}</div> : before}
      <div className="app-bar-title">{typeof title === 'string' ? <TitleLines {...{ title, subtitle }} /> : title}</div>
      {(actions || isCentered) && <div className="app-bar-actions">{actions}</div>}
    </div>
  );
}

const TitleLines = ({ title, subtitle }: { title: string; subtitle?: string }) => (
  <h1 data-lines={subtitle ? 2 : undefined}>
    {title}
    {subtitle && <small>{subtitle}</small>}
  </h1>
);
