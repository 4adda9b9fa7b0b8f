// @vitest-environment happy-dom
import { beforeAll, expect, test, vi } from 'vitest';
import { loadColorNames } from '../../catalogues/colors/colorNames';
import { eventually, show, tap } from '../../editor_kit/testScreen';
import type { Argb } from '../../toolkit/theme/color';
import { useCopyColor } from './useCopyColor';

beforeAll(loadColorNames);

function Copies({ color }: { color: Argb }) {
  const copy = useCopyColor();
  return (
    <button type="button" onClick={() => copy(color)}>
      Copy
    </button>
  );
}

const message = () => document.querySelector('[role=status]')!.textContent;

test.each([
  [0xff004881, '0xFF004881', '#FF004881Copied color Congress Blue to the clipboard'],
  [0xff2196f3, '0xFF2196F3', '#FF2196F3Copied color Dodger Blue Blue [500] to the clipboard'],
  [0x00000000, '0x00000000', '#00000000Copied color Black to the clipboard'],
])('%i is copied as %s', async (color, code, said) => {
  const writeText = vi.spyOn(navigator.clipboard, 'writeText').mockResolvedValue();
  await show(<Copies color={color} />);
  await tap('Copy');
  expect(writeText).toHaveBeenCalledWith(code);
  await eventually(() => expect(message()).toBe(said));
});

test('the colour that was copied last is told at once', async () => {
  vi.spyOn(navigator.clipboard, 'writeText').mockResolvedValue();
  const draw = await show(<Copies color={0xff000000} />);
  await tap('Copy');
  await draw(<Copies color={0xffffffff} />);
  await tap('Copy');
  await eventually(() => expect(message()).toContain('#FFFFFFFF'));
});

test('a browser that refuses is no success', async () => {
  vi.spyOn(navigator.clipboard, 'writeText').mockRejectedValue(new Error('denied'));
  document.execCommand = () => false;
  await show(<Copies color={0xff000000} />);
  await tap('Copy');
  expect(message()).toBe('The browser refused to copy');
});
