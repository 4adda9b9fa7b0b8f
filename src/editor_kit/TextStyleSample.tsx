import { observer } from 'mobx-react-lite';
import { fontPropertiesOf } from '../blocks/preview/frame/textStyleFromSettings';
import type { LegacyTextStyle, TextStyleSettings } from '../model/textStyles';
import { cssColor, isLight } from '../toolkit/theme/color';
import './TextStyleSample.css';

export interface TextStyleSampleProps {
  style: TextStyleSettings | LegacyTextStyle;
  children: string;
}

export const TextStyleSample = observer(function TextStyleSample({ style, children }: TextStyleSampleProps) {
  const { color } = style;
  // Light letters need a dark background, whatever the editor's own theme.
  const isOnDark = color !== null && isLight(color);
  return (
    <div className="text-style-sample">
      <p data-dark={isOnDark || undefined}>
        <span
          style={{
            ...fontPropertiesOf(style),
            color: cssColor(color),
            backgroundColor: 'backgroundColor' in style ? cssColor(style.backgroundColor) : undefined,
          }}
        >
          {children}
        </span>
      </p>
    </div>
  );
});
