import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../app_context/useApp';
import { CollapsingAppBar } from '../../toolkit/navigation/CollapsingAppBar';
import { outOfReach } from '../../toolkit/navigation/StackedView';
import { type AppBarLayout, appBarLayouts } from './appBarLayouts';
import './StyledAppBar.css';

export interface StyledAppBarProps {
  /** By default, the style that the owner has chosen. */
  style?: AppBarLayout;
}

/** The app bar over the home page of the shop's app, with what the owner has switched on. Place it before the page. */
export const StyledAppBar = observer(function StyledAppBar({ style }: StyledAppBarProps) {
  const switches = useAppModel().design.appSettings.content.appBarStyle;
  const { appBarType } = switches;
  const { leading, title, strip, bottom, ...bar } = style ?? appBarLayouts[appBarType] ?? appBarLayouts.STYLE1!;
  const lowerPart = strip?.(switches);
  return (
    <div {...outOfReach(true)} className="styled-app-bar">
      <CollapsingAppBar
        {...bar}
        // Mounts a new bar for each chosen style, because `CollapsingAppBar` looks up its parts only once.
        key={style ? undefined : appBarType}
        leading={leading?.(switches) || null}
        title={title(switches)}
        height={lowerPart ? 110 : bottom ? 100 : undefined}
        background={lowerPart && <div className="styled-app-bar-strip">{lowerPart}</div>}
        bottom={bottom}
      />
    </div>
  );
});
