import { act, type ReactNode } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import { afterEach, vi } from 'vitest';
import type { App } from '../api/App';
import { AppContext } from '../app_context/useApp';
import { ThemeSettingsStore } from '../theme_store/ThemeSettingsStore';
import { PageStack } from '../toolkit/navigation/PageStack';
import { baselineTheme } from '../toolkit/theme/baselineTheme';
import { ThemeScope } from '../toolkit/theme/ThemeScope';

let root: Root | undefined;
afterEach(() => act(async () => root?.unmount()));

/** Renders views in happy-dom. The returned function replaces them with others. */
export async function show(views: ReactNode, app: Partial<App> = {}) {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  // happy-dom lacks parts of the global `CSS` object.
  Object.defineProperty(document.defaultView, 'CSS', {
    value: { registerProperty() {}, escape: String, supports: () => true },
    configurable: true,
  });
  document.body.replaceChildren();
  root = createRoot(document.body.appendChild(document.createElement('div')));
  const draw = (shown: ReactNode) =>
    act(async () =>
      root?.render(
        <AppContext value={{ themeStore: new ThemeSettingsStore(), services: {}, ...app } as App}>
          <ThemeScope theme={baselineTheme('light', true)}>
            <PageStack>{shown}</PageStack>
          </ThemeScope>
        </AppContext>,
      ),
    );
  await draw(views);
  return draw;
}

/** Reports every element as in view, so that lists load and draw their entries. */
export function seeEverything() {
  class InView {
    constructor(private readonly tell: (entries: object[]) => void) {}
    observe = (target: Element) =>
      setTimeout(() =>
        this.tell([{ target, isIntersecting: true, boundingClientRect: target.getBoundingClientRect() }]),
      );
    unobserve() {}
    disconnect() {}
  }
  vi.stubGlobal('IntersectionObserver', InView);
}

/** Leaves out icons, since they are letters of an icon font. */
const textOf = ({ childNodes }: Element) =>
  [...childNodes]
    .map((node) => (node instanceof Element && node.getAttribute('aria-hidden') ? '' : node.textContent))
    .join('');

function nameOf(control: Element): string | null {
  const labels = control.getAttribute('aria-labelledby')?.split(' ') ?? [];
  return (
    control.getAttribute('aria-label') ??
    (labels.map((id) => document.getElementById(id)?.textContent).join('') || textOf(control))
  );
}

const find = <Kind extends HTMLElement>(name: string, kind = 'button, input, textarea, [role]') =>
  [...document.querySelectorAll<Kind>(kind)].find((element) => nameOf(element) === name && !element.closest('[inert]'));

export const isThere = (name: string, kind?: string) => find(name, kind) !== undefined;

/** The control that a screen reader calls by this name. */
export function control<Kind extends HTMLElement = HTMLInputElement>(name: string, kind?: string) {
  const found = find<Kind>(name, kind);
  if (!found) throw new Error(`Nothing on the screen is called "${name}"`);
  return found;
}

/** Waits for the control if necessary, because some pages load on demand. */
export async function tap(name: string) {
  if (!isThere(name)) await eventually(() => control(name));
  await act(async () => control(name).click());
}

export async function type(name: string, text: string) {
  if (!isThere(name)) await eventually(() => control(name));
  await act(async () => {
    const input = control(name, '[type=text], [type=search], textarea');
    input.focus();
    const { prototype } = input.matches('textarea') ? HTMLTextAreaElement : HTMLInputElement;
    Object.getOwnPropertyDescriptor(prototype, 'value')!.set!.call(input, text);
    input.dispatchEvent(new Event('input', { bubbles: true }));
  });
}

/** A busy machine may take seconds to load a page. */
const TIMEOUT_MS = 10_000;

export const eventually = (check: () => void) =>
  vi.waitFor(async () => {
    await act(() => new Promise<void>((goOn) => setTimeout(goOn, 10)));
    check();
  }, TIMEOUT_MS);
