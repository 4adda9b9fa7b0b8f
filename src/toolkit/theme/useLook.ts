import { createContext, useContext, useMemo } from 'react';
import { baselineTheme } from './baselineTheme';
import { type ComponentSwitches, componentValues } from './componentValues';
import { memoizeByTheme } from './memoizeByTheme';
import type { Theme } from './Theme';

/** The parts of a theme that components need while they draw. Colours and sizes reach them as custom properties. */
export type Look = Pick<Theme, 'material3' | 'brightness'> & ComponentSwitches;

const isSwitch = ({ kind }: { kind: string }) => kind === 'flag' || kind === 'choice';
const switches = Object.entries(componentValues).map(
  ([component, values]) => [component, Object.keys(values).filter((name) => isSwitch(values[name as never]))] as const,
);

function lookOf({ material3, brightness, components }: Theme): Look {
  const ofComponent = ([component, names]: (typeof switches)[number]) => {
    const values: Record<string, unknown> = components[component as keyof typeof components];
    return [component, Object.fromEntries(names.map((name) => [name, values[name]]))];
  };
  return { material3, brightness, ...Object.fromEntries(switches.map(ofComponent)) };
}

const textOfLook = memoizeByTheme((theme) => JSON.stringify(lookOf(theme)));

/** Gives the same object while only colours and sizes change, so that a dragged slider redraws no component. */
export function useLookOf(theme: Theme): Look {
  const text = textOfLook(theme);
  return useMemo(() => JSON.parse(text), [text]);
}

export const LookContext = createContext(lookOf(baselineTheme('light', true)));
export const useLook = () => useContext(LookContext);
