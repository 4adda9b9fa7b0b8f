/*
 * Shows the two menu buttons, and two combo boxes whose choices meet in one icon: the first sets
 * its color, the second its shape.
 */
import { useState } from 'react';
import { editorIcon } from '../../../../catalogues/icons/editorIcons';
import { ComboBox } from '../../../../toolkit/controls/ComboBox';
import { IconView } from '../../../../toolkit/controls/IconView';
import { M3DemoButtonMenuAnchor } from './M3DemoButtonMenuAnchor';
import { M3DemoIconMenuAnchor } from './M3DemoIconMenuAnchor';
import './M3Menus.css';

const colors = [
  { value: '#2196f3', label: 'Blue' },
  { value: '#e91e63', label: 'Pink' },
  { value: '#4caf50', label: 'Green' },
  { value: '#ffeb3b', label: 'Yellow' },
  { value: '#9e9e9e', label: 'Grey', isDisabled: true },
];
/**
 * Used until a color is chosen. It is the grey of the disabled option at about half opacity, as
 * hexadecimal 80 is 128 of 255.
 */
const noColor = '#9e9e9e80';

/**
 * The values are icon names. Keeping them as literal types lets the state accept only these four,
 * and lets the chosen one go straight to the icon lookup.
 */
const icons = [
  { value: 'sentiment_satisfied_outlined', label: 'Smile' },
  { value: 'cloud_outlined', label: 'Cloud' },
  { value: 'brush_outlined', label: 'Brush' },
  { value: 'favorite', label: 'Heart' },
] as const;

export function M3Menus() {
  // Null means that no color has been chosen yet.
  const [color, setColor] = useState<string | null>(null);
  const [icon, setIcon] = useState<(typeof icons)[number]['value']>('sentiment_satisfied_outlined');
  return (
    <div className="m3-menus">
      <div>
        <M3DemoButtonMenuAnchor />
        <M3DemoIconMenuAnchor />
      </div>
      <div>
        <ComboBox label="Color" options={colors} value={color} onChange={setColor} />
        <ComboBox label="Icon" icon={editorIcon('search')} options={icons} value={icon} onChange={setIcon} />
        <IconView icon={editorIcon(icon)} color={color ?? noColor} />
      </div>
    </div>
  );
}
