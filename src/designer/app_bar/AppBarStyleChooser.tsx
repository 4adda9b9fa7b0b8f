/*
 * Lets an owner pick one of the app bar styles and set what the bar shows. The tiles write the
 * choice straight into the app settings of the model, and the rows and the save bar are given
 * those same settings. As the components observe them, the previews follow a change without being
 * told. The width of the window decides whether the rows stand beside the styles or below them.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { useAppModel } from '../../app_context/useApp';
import { SaveBar } from '../../editor_kit/documents/SaveBar';
import { PanelRows } from '../../editor_kit/PanelRows';
import { PhoneContext } from '../../editor_kit/PreviewedPage';
import { RadioGroup } from '../../toolkit/controls/RadioGroup';
import { RadioTile } from '../../toolkit/controls/RadioTile';
import { useMediaQuery, wideWindow } from '../../toolkit/layouts/useMediaQuery';
import { Page } from '../../toolkit/navigation/Page';
import './AppBarStyleChooser.css';
import { AppBarStylePreview } from './AppBarStylePreview';
import { appBarLayouts, nameOfLayout } from './appBarLayouts';
import { appBarRows } from './appBarRows';

export const AppBarStyleChooser = observer(function AppBarStyleChooser() {
  const { appSettings } = useAppModel().design;
  const isWide = useMediaQuery(wideWindow);
  const rows = <PanelRows panel={appBarRows} record={appSettings.content} />;
  return (
    <Page
      title="Select App Bar"
      bottomBar={<SaveBar document={appSettings} />}
      // The app bars on this page already show each change, so pages that open from these rows bring no preview.
      side={isWide && <PhoneContext value={AppBarStylePreview}>{rows}</PhoneContext>}
    >
      <AppBarStyles />
      {!isWide && rows}
    </Page>
  );
});

const AppBarStyles = observer(function AppBarStyles() {
  const { appBarStyle } = useAppModel().design.appSettings.content;
  const { appBarType } = appBarStyle;
  const styles = useRef<HTMLDivElement>(null);
  // Effects run after React has updated the DOM, so `data-chosen` is already on the new tile when
  // this looks for it.
  useEffect(() => {
    // An empty type or a name that `appBarLayouts` lacks marks no tile, and then nothing scrolls.
    const chosen = appBarType && styles.current!.querySelector('[data-chosen]');
    // `nearest` avoids vertical movement while the tile is in view; sideways, the tile is centred
    // as far as scrolling allows.
    if (chosen) chosen.scrollIntoView({ block: 'nearest', inline: 'center' });
  }, [appBarType]);
  const choose = (name: string) => {
    appBarStyle.appBarType = name;
  };
  return (
    <RadioGroup label="App bar" value={appBarType} onChange={choose}>
      <div ref={styles} className="app-bar-styles">
        {Object.entries(appBarLayouts).map(([name, style]) => (
          <div key={name} className="app-bar-style" data-chosen={name === appBarType || undefined}>
            <AppBarStylePreview style={style} />
            <RadioTile value={name} isDense title={nameOfLayout(style)} />
          </div>
        ))}
      </div>
    </RadioGroup>
  );
});
