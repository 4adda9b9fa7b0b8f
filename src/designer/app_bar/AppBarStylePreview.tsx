import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useRef } from 'react';
import { useAppModel } from '../../app_context/useApp';
import { CollapsingAppBar } from '../../toolkit/navigation/CollapsingAppBar';
import { outOfReach } from '../../toolkit/navigation/StackedView';
import './AppBarStylePreview.css';
import { type AppBarLayout, nameOfLayout } from './appBarLayouts';

export interface AppBarStylePreviewProps {
  style: AppBarLayout;
  children: ReactNode;
}

/** An app bar that collapses over scrolling content as it does in the shop's app. */
export const AppBarStylePreview = observer(function AppBarStylePreview(props: AppBarStylePreviewProps) {
  const { style, children } = props;
  const { leading, title, strip, bottom, ...bar } = style;
  const switches = useAppModel().design.appSettings.content.appBarStyle;
  const lowerPart = strip?.(switches);
  const box = useRef<HTMLDivElement>(null);
  useEffect(() => showChanges(box.current!), []);
  return (
    <div ref={box} role="img" aria-label={nameOfLayout(style)} className="app-bar-preview">
      <div {...outOfReach(true)}>
        <CollapsingAppBar
          {...bar}
          leading={leading?.(switches) || null}
          title={title(switches)}
          height={lowerPart ? 110 : bottom ? 100 : undefined}
          background={lowerPart && <div className="app-bar-preview-strip">{lowerPart}</div>}
          bottom={bottom}
        />
        {children}
      </div>
    </div>
  );
});

/** Scrolls back to the top when the app bar changes, since a collapsed bar may hide the change. */
function showChanges(box: HTMLElement) {
  const observer = new MutationObserver(() => box.scrollTo({ top: 0, behavior: 'smooth' }));
  observer.observe(box.querySelector('.app-bar')!, { childList: true, characterData: true, subtree: true });
  return () => observer.disconnect();
}
