import { runInAction } from 'mobx';
import { Button } from 'react-aria-components';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import type { Block } from '../../../model/block';
import type { Color } from '../../../model/color';
import { iconStyle } from '../../../model/menuItem';
import { combineUndos, trackUndo } from '../../../model/undo';
import { labelColorOn } from '../../../theming/labelColorOn';
import { IconView } from '../../../toolkit/controls/IconView';
import { useToasts } from '../../../toolkit/overlays/useToasts';
import { cssColor } from '../../../toolkit/theme/color';
import { blockKinds } from '../kinds/blockKinds';
import { isReadableOn } from '../readableColor';
import './ColorPaletteStrip.css';
import { noteTitleColor, setTitleColor } from './titleColor';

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

/** What the shop has, and texts on the block's own ground, are told in the theme's letters. */
const isInThemesLetters = ({ blockType }: Block) =>
  blockType && (['textList', 'htmlList', 'animatedText'].includes(blockType) || blockKinds[blockType].content);

/** Those letters are dark wherever a block has its colour. */
const groundsFor = (block: Block, palette: readonly Color[]) =>
  isInThemesLetters(block) ? palette.filter((color) => labelColorOn(color) === 0xff000000) : palette;

/** The colours are drawn anew each time, so another touch gives another look. Gives the way back. */
function recolor(block: Block, palette: readonly Color[]): () => void {
  const ground = oneOf(groundsFor(block, palette));
  const readable = palette.filter((color) => isReadableOn(ground, color));
  const titleColor = readable.length > 0 ? oneOf(readable) : labelColorOn(ground);
  const withIcons = block.blockType === 'listTile' ? block.children : [];
  const notes = [
    trackUndo(block, ['backgroundColor']),
    noteTitleColor(block),
    ...withIcons.map((child) => trackUndo(child, ['iconStyle'])),
  ];
  runInAction(() => {
    block.backgroundColor = ground;
    setTitleColor(block, titleColor);
    for (const child of withIcons) child.iconStyle = iconStyle.make({ color: oneOf(palette) });
  });
  return combineUndos(notes.map((change) => change()));
}

/** Ready-made palettes, each of which colours a block at a touch. */
export function ColorPaletteStrip({ block }: { block: Block }) {
  const toasts = useToasts();
  return (
    <div className="color-palette-strip">
      {palettes.map((palette, index) => (
        <Button
          key={index}
          aria-label={`Palette ${index + 1}`}
          className="ink color-palette"
          onPress={() => toasts.offerUndo('The block has new colors', recolor(block, palette))}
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
