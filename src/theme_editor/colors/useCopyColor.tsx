import { colorNameOf, loadColorNames } from '../../catalogues/colors/colorNames';
import { materialNameOf } from '../../catalogues/colors/swatches';
import { argbDigits } from '../../editor_kit/color/colorCode';
import { copyText } from '../../platform/clipboard';
import { useToasts } from '../../toolkit/overlays/useToasts';
import { type Argb, cssColor, inkOn } from '../../toolkit/theme/color';
import './useCopyColor.css';

const CopiedColor = ({ color }: { color: Argb }) => (
  <span className="copied-color" style={{ background: cssColor(color), color: cssColor(inkOn(color)) }}>
    #{argbDigits(color)}
  </span>
);

export function useCopyColor() {
  const toasts = useToasts();
  return async (color: Argb): Promise<void> => {
    if (!(await copyText(`0x${argbDigits(color)}`))) {
      toasts.show({ text: 'The browser refused to copy' });
      return;
    }
    // If the colour names can't be loaded, the toast shows only the colour.
    await loadColorNames();
    const names = [colorNameOf(color), materialNameOf(color)].filter(Boolean).join(' ');
    toasts.show({
      leading: <CopiedColor color={color} />,
      text: `Copied color ${names} to the clipboard`,
      duration: 2000,
    });
  };
}
