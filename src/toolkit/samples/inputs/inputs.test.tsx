// @vitest-environment happy-dom
import { act, type ReactNode } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, onTestFinished, test, vi } from 'vitest';
import { ExpansionPanelListShowcase } from '../tiles/ExpansionShowcases';
import { CheckboxShowcase } from './CheckboxShowcase';
import { RadioShowcase } from './RadioShowcase';
import { SliderShowcase } from './SliderShowcases';
import { TextFieldShowcase } from './TextFieldShowcase';

// React's act warns that the environment doesn't support it unless this global is set.
vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);

/**
 * Renders into a new element of the page and unmounts when the test ends. The queries below search
 * the whole document, so samples left mounted would be counted by later tests.
 */
async function show(sample: ReactNode) {
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  await act(async () => root.render(sample));
  onTestFinished(() => act(() => root.unmount()));
}
const all = (selector: string) => [...document.querySelectorAll<HTMLInputElement>(selector)];
const tap = (element: HTMLElement) => act(async () => element.click());
const write = (input: HTMLInputElement, text: string) =>
  act(async () => {
    // React puts its own value setter on the input to remember the last value. Calling the
    // prototype's setter goes round it, so that React sees the event as a real change.
    Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!.set!.call(input, text);
    input.dispatchEvent(new Event('input', { bubbles: true }));
  });

test('only the later expansion panels can be deleted, and the others keep their numbers', async () => {
  await show(<ExpansionPanelListShowcase />);
  // Reads the last character of each panel's label, which works for numbers of one digit.
  const panels = () =>
    all('[aria-expanded]').map((panel) =>
      document.getElementById(panel.getAttribute('aria-labelledby')!)!.textContent!.at(-1),
    );
  await tap(all('[aria-expanded]')[1]!);
  expect(all('[aria-label=Delete]')).toHaveLength(0);
  // Panel 4 is the one deleted, so 5 must follow 3 without being renumbered.
  await tap(all('[aria-expanded]')[4]!);
  await tap(all('[aria-label=Delete]')[0]!);
  expect(panels()).toEqual(['0', '1', '2', '3', '5']);
});

test.each([
  ['x', 1],
  ['xa', 0],
  ['A', 1],
  ['', 0],
])('a field with "%s" shows %i errors, and leaves the others alone', async (text, errors) => {
  await show(<TextFieldShowcase />);
  // The second input is one of the fields that check their text.
  const input = all('input')[1]!;
  // Writing "b" first brings up the error, so the valid cases prove that it goes away. It also
  // makes the empty text a change, as React ignores an input event that leaves the value as it
  // was.
  await write(input, 'b');
  await write(input, text);
  expect(all('.field[data-invalid]')).toHaveLength(errors);
});

test('a checkbox of three states goes through all of them', async () => {
  await show(<CheckboxShowcase />);
  const box = all('input')[1]!;
  const states = [];
  // The state is noted before each tap, so the fourth entry proves that the third tap led back to
  // the start.
  for (let taps = 0; taps < 4; taps++) {
    states.push(box.indeterminate ? 'mixed' : box.checked);
    await tap(box);
  }
  expect(states).toEqual(['mixed', false, true, 'mixed']);
});

test('what is disabled follows the rest', async () => {
  await show([<RadioShowcase key="radio" />, <SliderShowcase key="slider" />]);
  // Index 1 is "No" in the enabled group; the disabled group must then show "No" as well.
  await tap(all('[type=radio]')[1]!);
  expect(all('[type=radio]').map(({ checked }) => checked)).toEqual([false, true, false, true]);
  // The input counts in percent of the maximum: 48.4 percent of 30 is 14.52, which the stepped
  // titles round to 15.
  await write(all('[type=range]')[1]!, '48.4');
  expect(all('.list-tile-title').map(({ textContent }) => textContent!.match(/\((.*)\)/)![1])).toEqual([
    '15',
    '14.52',
    '15',
    '14.52',
  ]);
});
