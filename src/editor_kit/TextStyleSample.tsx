import { observer } from 'mobx-react-lite';
import { textStyleForFamily } from '../catalogues/fonts/textStyleForFamily';
import type { LegacyTextStyle, TextStyleSettings } from '../model/textStyles';
import { cssColor, isLight } from '../toolkit/theme/color';
import './TextStyleSample.css';

export interface TextStyleSampleProps {
  style: TextStyleSettings | LegacyTextStyle;
  children: string;
}

/** A text in the style that is being edited. It stays in view while the page scrolls. */
export const TextStyleSample = observer(function TextStyleSample({ style, children }: TextStyleSampleProps) {
  const { color, fontFamily, fontSize, fontWeight, fontStyle, letterSpacing, wordSpacing } = style;
  // White letters need a dark ground, whatever theme the editor wears.
  const isOnDark = color !== null && isLight(color);
  return (
    <div className="text-style-sample">
      <p data-dark={isOnDark || undefined}>
        <span
          style={{
            ...textStyleForFamily(fontFamily ?? 'Default'),
            color: color === null ? undefined : cssColor(color),
            backgroundColor: 'backgroundColor' in style ? cssColor(style.backgroundColor) : undefined,
            fontSize: fontSize ?? undefined,
            fontWeight: fontWeight ?? undefined,
            fontStyle: fontStyle ?? undefined,
            letterSpacing: letterSpacing ?? undefined,
            wordSpacing: wordSpacing ?? undefined,
          }}
        >
          {children}
        </span>
      </p>
    </div>
  );
});
