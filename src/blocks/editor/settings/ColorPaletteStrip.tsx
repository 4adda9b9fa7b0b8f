import { Button } from 'react-aria-components';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import type { Block } from '../../../model/block';
import type { Color } from '../../../model/color';
import { iconStyle } from '../../../model/menuItem';
import { changeWithUndo } from '../../../model/undo';
import { labelColorOn } from '../../../theming/labelColorOn';
import { IconView } from '../../../toolkit/controls/IconView';
import { useToasts } from '../../../toolkit/overlays/useToasts';
import { cssColor } from '../../../toolkit/theme/color';
import { blockKinds } from '../kinds/blockKinds';
import { isReadableOn } from '../readableColor';
import './ColorPaletteStrip.css';
import { setTitleColor } from './titleColor';

const palettes: readonly (readonly Color[])[] = [
  [0xfffff8ea, 0xff9e7676, 0xff815b5b, 0xff594545],
  [0xff251b37, 0xff372948, 0xffffcaca, 0xffffecef],
  [0xffff74b1, 0xffffa1cf, 0xffffd6ec, 0xffa7ffe4],
  [0xffede4e0, 0xffc8dbbe, 0xff9f8772, 0xff665a48],
  [0xff6f38c5, 0xff87a2fb, 0xffadddd0, 0xffeeeeee],
  [0xff425f57, 0xff749f82, 0xffa8e890, 0xffcfff8d],
  [0xff905e96, 0xffd58bdd, 0xffff99d7, 0xffffd372],
  [0xffff577f, 0xffff884b, 0xffffd384, 0xfffff9b0],
];

const oneOf = (colors: readonly Color[]) => colors[Math.floor(Math.random() * colors.length)]!;

/**
 * Whether the block's texts have the colour of the theme, as those of products, categories and posts have, and texts
 * that stand directly on the block's background.
 */
const isInThemesLetters = ({ blockType }: Block) =>
  blockType && (['textList', 'htmlList', 'animatedText'].includes(blockType) || blockKinds[blockType].content);

/**
 * The colours of a palette that can be the block's background. Texts in the theme's colour are dark in the light theme,
 * so they need a light background.
 */
const groundsFor = (block: Block, palette: readonly Color[]) =>
  isInThemesLetters(block) ? palette.filter((color) => labelColorOn(color) === 0xff000000) : palette;

/** Applies random colours of a palette, so that another tap gives another look. */
function recolor(block: Block, palette: readonly Color[]) {
  const ground = oneOf(groundsFor(block, palette));
  const readable = palette.filter((color) => isReadableOn(ground, color));
  const titleColor = readable.length > 0 ? oneOf(readable) : labelColorOn(ground);
  const withIcons = block.blockType === 'listTile' ? block.children : [];
  block.backgroundColor = ground;
  setTitleColor(block, titleColor);
  for (const child of withIcons) child.iconStyle = iconStyle.make({ color: oneOf(palette) });
}

/** Ready-made palettes. A tap on a palette colours the block. */
export function ColorPaletteStrip({ block }: { block: Block }) {
  const toasts = useToasts();
  const choose = (palette: readonly Color[]) =>
    toasts.offerUndo(
      'The block has new colors',
      changeWithUndo(() => recolor(block, palette)),
      block,
    );
  return (
    <div className="color-palette-strip">
      {palettes.map((palette, index) => (
        <Button
          key={index}
          aria-label={`Palette ${index + 1}`}
          className="ink color-palette"
          onPress={() => choose(palette)}
        >
          {palette.map((color) => (
            <span key={color} style={{ background: cssColor(color) }} />
          ))}
          <IconView icon={editorIcon('shuffle')} size={20} />
        </Button>
      ))}
    </div>
  );
}
