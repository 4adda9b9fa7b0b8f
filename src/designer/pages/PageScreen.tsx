import { observer } from 'mobx-react-lite';
import type { CSSProperties, ReactNode } from 'react';
import { iconFromName } from '../../catalogues/icons/iconCatalogue';
import type { MenuItem } from '../../model/menuItem';
import { FloatingButton } from '../../toolkit/controls/FloatingButton';
import { outOfReach } from '../../toolkit/navigation/StackedView';
import './PageScreen.css';

export interface PageScreenProps {
  floatingAction?: MenuItem | null;
  /** CSS colours of the page and its floating button, in place of the theme's. */
  background?: string;
  button?: string;
  buttonIcon?: string;
  children: ReactNode;
}

/** A page of the app as it fills a phone's screen, with the button that floats over it. */
export const PageScreen = observer(function PageScreen(props: PageScreenProps) {
  const { floatingAction, background, button, buttonIcon, children } = props;
  return (
    <div className="app-screen page-screen" style={{ background }}>
      {children}
      {floatingAction && (
        <div
          {...outOfReach(true)}
          className="page-screen-button"
          style={
            { '--floating-button-background': button, '--floating-button-foreground': buttonIcon } as CSSProperties
          }
        >
          <FloatingButton label="Floating action button" icon={iconFromName(floatingAction.leading)} />
        </div>
      )}
    </div>
  );
});
