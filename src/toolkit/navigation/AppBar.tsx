import { type CSSProperties, createContext, type ReactNode, useContext } from 'react';
import '../controls/Surface.css';
import './AppBar.css';
import { outOfReach } from './StackedView';

/** The page's own buttons in its app bar: "Back", and "Menu" if there is a drawer. */
export const LeadingContext = createContext<ReactNode>(null);

export interface AppBarProps {
  /** The title as a text, or a search field in its place. */
  title?: ReactNode;
  /** A second line in small letters, if the title is a text. */
  subtitle?: string;
  /** Centres the title, as long as the buttons leave room for that. */
  isCentered?: boolean;
  /** Replaces the page's own buttons before the title. Null leaves them out. */
  leading?: ReactNode;
  actions?: ReactNode;
  /** A second row below the title, such as a tab bar. */
  bottom?: ReactNode;
  /** Raises the bar, as if content lay under it. A `Page` does this by itself. */
  isScrolled?: boolean;
  /** True while a page or dialog lies over the bar. */
  isCovered?: boolean;
  /** CSS colours in place of the theme's. */
  color?: string;
  iconColor?: string;
}

export function AppBar({ bottom, isScrolled, isCovered = false, color, iconColor, ...row }: AppBarProps) {
  return (
    <header
      className="surface app-bar"
      data-scrolled={isScrolled || undefined}
      style={barColors(color, iconColor)}
      {...outOfReach(isCovered)}
    >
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
  <h1 dir="auto" data-lines={subtitle ? 2 : undefined}>
    {title}
    {subtitle && <small dir="auto">{subtitle}</small>}
  </h1>
);
