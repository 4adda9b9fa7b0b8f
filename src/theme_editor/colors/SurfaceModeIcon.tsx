import { type EditorIconName, editorIcon } from '../../catalogues/icons/editorIcons';
import { IconView } from '../../toolkit/controls/IconView';
import './SurfaceModeIcon.css';

export interface SurfaceModeIconProps {
  /**
   * Icons on top of each other, the last one in front. `turned` puts an icon upside down, `low` a little lower, and
   * `mark` gives it the tertiary colour.
   */
  layers: readonly { icon: EditorIconName; place?: 'turned' | 'low' | 'mark' }[];
}

export function SurfaceModeIcon({ layers }: SurfaceModeIconProps) {
  return (
    <span className="surface-mode-icon">
      {layers.map(({ icon, place }) => (
        <span key={icon} data-place={place}>
          <IconView icon={editorIcon(icon)} />
        </span>
      ))}
    </span>
  );
}
