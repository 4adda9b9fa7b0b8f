import { observer } from 'mobx-react-lite';
import { type CSSProperties, type KeyboardEvent, useCallback, useLayoutEffect, useRef } from 'react';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { schemeList } from '../../theming/schemes';
import { useLook } from '../../toolkit/theme/useLook';
import { SchemeButton } from '../colors/SchemeButton';
import { useEditorSettings } from '../kit/useEditorSettings';
import './SchemeStrip.css';
import { useEditorLayout } from './useEditorLayout';

export interface SchemeStripProps {
  store: ThemeSettingsStore;
  isVertical?: boolean;
}

/** The size of a button and the gap between two buttons, in pixels. */
const sizes = { large: [61.2, 6], small: [49.2, 3] } as const;

/** A scrollable strip with a button for each colour scheme. It doesn't scroll when one of its buttons is pressed. */
export const SchemeStrip = observer(function SchemeStrip({ store, isVertical = false }: SchemeStripProps) {
  const { isDense } = useEditorLayout();
  const { compactMode } = useEditorSettings();
  // A horizontal strip takes height from the panels below, so it is smaller in small windows.
  const isSmall = isVertical ? compactMode : isDense;
  const [size, gap] = sizes[isSmall ? 'small' : 'large'];
  const step = size + gap;
  const { schemeIndex } = store;
  const strip = useRef<HTMLDivElement>(null);
  const isTapped = useRef(false);

  // Scrolls to the current scheme when the strip opens, and when a scheme is chosen elsewhere.
  useLayoutEffect(() => {
    if (!isTapped.current) strip.current![isVertical ? 'scrollTop' : 'scrollLeft'] = schemeIndex * step;
    isTapped.current = false;
  }, [schemeIndex, step, isVertical]);

  const choose = useCallback(
    (index: number) => {
      isTapped.current = index !== store.schemeIndex;
      store.set('schemeIndex', index);
    },
    [store],
  );

  return (
    <div
      ref={strip}
      role="toolbar"
      aria-label="Color schemes"
      aria-orientation={isVertical ? 'vertical' : 'horizontal'}
      className="scheme-strip"
      data-direction={isVertical ? 'vertical' : 'horizontal'}
      data-brightness={useLook().brightness}
      style={{ '--scheme-size': `${size}px`, '--gap': `${gap}px` } as CSSProperties}
      onKeyDown={moveFocus}
    >
      {schemeList.map(({ name }, index) => (
        <SchemeButton key={name} store={store} index={index} isSelected={index === schemeIndex} onPress={choose} />
      ))}
    </div>
  );
});

const moves: Record<string, number> = { ArrowLeft: -1, ArrowUp: -1, ArrowRight: 1, ArrowDown: 1 };

function moveFocus(event: KeyboardEvent<HTMLElement>) {
  const move = moves[event.key];
  if (!move) return;
  const buttons = [...event.currentTarget.querySelectorAll('button')];
  buttons[buttons.indexOf(event.target as HTMLButtonElement) + move]?.focus();
  event.preventDefault();
}
