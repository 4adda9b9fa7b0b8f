import { createContext, useContext, useMemo } from 'react';
import { baselineTheme } from './baselineTheme';
import { type ComponentSwitches, componentValues } from './componentValues';
import type { Theme } from './Theme';

/** What components must know of a theme to draw themselves; all else reaches them as custom properties. */
export type Look = Pick<Theme, 'material3' | 'brightness'> & ComponentSwitches;

function lookOf({ material3, brightness, components }: Theme): Look {
  const switches = Object.entries(componentValues).map(([component, values]) => {
    const effective: Record<string, unknown> = components[component as keyof typeof components];
    const names = Object.keys(values).filter((name) => ['boolean', 'string'].includes(typeof effective[name]));
    return [component, Object.fromEntries(names.map((name) => [name, effective[name]]))];
  });
  return { material3, brightness, ...Object.fromEntries(switches) };
}

/** Stays the same object while colours and sizes change, so that a dragged slider redraws no component. */
export function useLookOf(theme: Theme): Look {
  const text = JSON.stringify(lookOf(theme));
  return useMemo(() => JSON.parse(text), [text]);
}

export const LookContext = createContext(lookOf(baselineTheme('light', true)));
export const useLook = () => useContext(LookContext);
