import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { EditedTheme } from '../../app_context/themeEditor';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { AppBarSaveButton } from '../../editor_kit/documents/AppBarSaveButton';
import { schemeList } from '../../theming/schemes';
import { IconButton } from '../../toolkit/controls/IconButton';
import { AppBar, LeadingContext } from '../../toolkit/navigation/AppBar';
import { Page } from '../../toolkit/navigation/Page';
import { useViews } from '../../toolkit/navigation/useViews';
import { cssColor } from '../../toolkit/theme/color';
import { useFromTheme } from '../../toolkit/theme/useFromTheme';
import { useLook } from '../../toolkit/theme/useLook';
import { colorsAreClose } from '../kit/colorsAreClose';
import { useBulkChange } from '../kit/useBulkChange';
import { useEditorSettings } from '../kit/useEditorSettings';
import { editorTitle } from './editorTitle';
import { QuickMenuPanel } from './QuickMenuPanel';
import { type QuickCommand, quickCommands } from './quickCommands';
import { useEditorLayout } from './useEditorLayout';
import { useQuickMenu } from './useQuickMenu';
import './ThemeEditorFrame.css';

/** Gives the browser's or phone's own bar the colour of the app bar. */
const BrowserBarColor = observer(function BrowserBarColor() {
  const color = useFromTheme(({ components }) => cssColor(components.appBar.background));
  return <meta name="theme-color" content={color} />;
});

export interface ThemeEditorFrameProps extends EditedTheme {
  /** Opens or closes all cards of the grid view. */
  openAll: (isOpen: boolean) => void;
  children: ReactNode;
}

/** The theme editor's app bar and quick menu. The menu is beside the panels, or in a drawer on a phone. */
export const ThemeEditorFrame = observer(function ThemeEditorFrame({
  store,
  document,
  openAll,
  children,
}: ThemeEditorFrameProps) {
  const { brightness, material3 } = useLook();
  const { isPhone, isSmall, hasTwoPanels, hasLabelledMenu } = useEditorLayout();
  const { shown, toggle, place } = useQuickMenu();
  const commands = quickCommands({
    store,
    editor: useEditorSettings(),
    brightness,
    hasTwoPanels,
    openAll,
    changeInBulk: useBulkChange(store),
  });
  const isHidden = shown === 'hidden';
  const isOutlined = useFromTheme(({ themeColors: { canvas, scaffoldBackground } }) =>
    colorsAreClose(canvas, scaffoldBackground, brightness),
  );
  const look = `M${material3 ? 3 : 2} - ${schemeList[store.schemeIndex]!.name}`;
  const title = isSmall ? look : `${editorTitle} ${look}`;
  const leading = (
    <LeadingContext.Consumer>
      {(pageButtons) => (
        <>
          {pageButtons}
          {isHidden && !isPhone && <IconButton autoFocus label="Menu" icon={editorIcon('menu')} onPress={showMenu} />}
        </>
      )}
    </LeadingContext.Consumer>
  );

  function showMenu() {
    toggle();
    place.current!.querySelector('button')!.focus();
  }

  return (
    <Page
      className="theme-editor-page"
      coversRail
      label={title}
      appBar={
        <>
          <BrowserBarColor />
          <div ref={place} className="quick-menu-rail" data-shown={shown} data-outlined={isOutlined || undefined}>
            {!isHidden && (
              <QuickMenuPanel
                commands={commands}
                isNarrow={shown === 'icons'}
                menuLabel={!hasLabelledMenu ? 'Hide menu' : shown === 'names' ? 'Show only icons' : 'Show names'}
                onMenu={toggle}
                onCommand={({ press }) => press()}
              />
            )}
          </div>
          <AppBar title={title} leading={leading} actions={document && <AppBarSaveButton document={document} />} />
        </>
      }
      drawer={isHidden && isPhone && <QuickMenuDrawer commands={commands} showMenu={showMenu} />}
    >
      {children}
    </Page>
  );
});

interface QuickMenuDrawerProps {
  commands: readonly QuickCommand[];
  showMenu: () => void;
}

function QuickMenuDrawer({ commands, showMenu }: QuickMenuDrawerProps) {
  const { close } = useViews();
  const closeAnd = (act: () => void) => {
    close();
    act();
  };
  return (
    <QuickMenuPanel
      commands={commands}
      menuLabel="Keep menu in view"
      onMenu={() => closeAnd(showMenu)}
      onCommand={({ press }) => closeAnd(press)}
    />
  );
}
