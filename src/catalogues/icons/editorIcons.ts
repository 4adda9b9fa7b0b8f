import '../../../assets/icons/editor.css';
import '../../../assets/icons/first.css';
import { type EditorIconName, editorIconNames, firstIconNames } from './editorIconNames';
import { type Glyph, glyphAt } from './glyph';

export type { EditorIconName };

const mirrored: ReadonlySet<EditorIconName> = new Set<EditorIconName>([
  'arrow_back',
  'arrow_back_ios',
  'arrow_forward',
  'arrow_forward_ios',
  'arrow_right',
  'arrow_right_rounded',
  'chevron_left',
  'chevron_right',
  'cupertino.back',
  'cupertino.forward',
  'featured_video_outlined',
  'help_outline',
  'list',
  'live_help_outlined',
  'open_in_new',
  'redo',
  'send',
  'send_outlined',
  'sort',
  'star_half',
  'undo',
]);

const glyphsOf = (names: readonly EditorIconName[], font: string) =>
  names.map((name, index) => [name, glyphAt(index, font, mirrored.has(name))] as const);

const glyphs = new Map([...glyphsOf(firstIconNames, 'First Icons'), ...glyphsOf(editorIconNames, 'Editor Icons')]);

/** An icon of the editor itself, from the small fonts that ship with the application. */
export function editorIcon(name: EditorIconName): Glyph {
  return glyphs.get(name)!;
}
