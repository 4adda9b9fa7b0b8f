import { observer } from 'mobx-react-lite';
import type { CSSProperties, ReactNode } from 'react';
import { Button } from 'react-aria-components';
import { argbDigits } from '../../editor_kit/color/colorCode';
import { Tooltip } from '../../toolkit/controls/Tooltip';
import type { Argb } from '../../toolkit/theme/color';
import { useCopyColor } from './useCopyColor';

interface CopiedColor {
  /** A function, so that the button doesn't re-render while the colour changes. */
  color: () => Argb;
  /** Makes the text of the tooltip from the colour's code. */
  tell: (code: string) => string;
}

export interface CopyColorButtonProps extends CopiedColor {
  className: string;
  style?: CSSProperties;
  label?: string;
  children: ReactNode;
}

const ToldColor = observer(({ color, tell }: CopiedColor) => tell(`#${argbDigits(color())}`));

export function CopyColorButton({ color, tell, className, style, label, children }: CopyColorButtonProps) {
  const copyColor = useCopyColor();
  return (
    <Tooltip text={<ToldColor color={color} tell={tell} />}>
      <Button aria-label={label} className={`ink ${className}`} style={style} onPress={() => copyColor(color())}>
        {children}
      </Button>
    </Tooltip>
  );
}
