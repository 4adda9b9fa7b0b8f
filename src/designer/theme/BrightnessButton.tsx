import { editorIcon } from '../../catalogues/icons/editorIcons';
import { IconButton } from '../../toolkit/controls/IconButton';
import type { Brightness } from '../../toolkit/theme/Theme';

export interface BrightnessButtonProps {
  brightness: Brightness;
  onChange: (brightness: Brightness) => void;
}

export const BrightnessButton = ({ brightness, onChange }: BrightnessButtonProps) => (
  <IconButton
    label="Light or dark"
    icon={editorIcon(brightness === 'dark' ? 'cupertino.brightness' : 'cupertino.brightness_solid')}
    onPress={() => onChange(brightness === 'dark' ? 'light' : 'dark')}
  />
);
