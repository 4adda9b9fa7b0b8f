import '../../../assets/icons/editor.css';
import { type EditorIconName, editorIconNames } from './editorIconNames';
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

const glyphs = new Map(
  editorIconNames.map((name, index) => [name, glyphAt(index, 'Editor Icons', mirrored.has(name))] as const),
);

/** The icons of the editor itself: a small font that ships with the first screen. */
export function editorIcon(name: EditorIconName): Glyph {
  return glyphs.get(name)!;
}
