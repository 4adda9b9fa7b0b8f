import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import { styleFromTheme } from '../../../editor_kit/styleFromTheme';
import { TextStyleEditor } from '../../../editor_kit/TextStyleEditor';
import { useLazyRecord } from '../../../editor_kit/useLazyRecord';
import type { Block } from '../../../model/block';
import { textStyleSettings } from '../../../model/textStyles';
import { htmlToPlainText } from '../../../platform/htmlToPlainText';
import type { TextTheme } from '../../../toolkit/theme/Theme';
import { useThemes } from '../../../toolkit/theme/ThemeScope';
import { namePlaceOf } from '../../preview/categories/namePlaces';
import { categoriesOf } from '../../preview/goodsOf';
import { readableOn } from '../readableColor';

interface OwnTextStyleProps {
  block: Block;
  field: 'titleStyle' | 'textStyle';
}

/** The current look of a block's title or category names, as long as the block has no text style for them. */
function styleInForce({ titleLarge, bodyMedium }: TextTheme, { block, field }: OwnTextStyleProps) {
  const { titleColor, backgroundColor } = block;
  if (field === 'titleStyle') return { ...titleLarge, color: readableOn(backgroundColor, titleColor) };
  const place = namePlaceOf(block);
  if (place === 'picture' || place === 'corner') return { ...bodyMedium, color: 0xffffffff };
  if (place === 'card') return bodyMedium;
  const fontSize = place === 'smallBelow' ? 12 : bodyMedium.fontSize;
  return { ...bodyMedium, fontSize, color: readableOn(backgroundColor, bodyMedium.color) };
}

/**
 * Edits a text style of a block, starting from the current look. The block stores a style only after the first change.
 */
export const OwnTextStyle = observer(function OwnTextStyle({ block, field }: OwnTextStyleProps) {
  const model = useAppModel();
  const themes = useThemes();
  const style = useLazyRecord(block, field, textStyleSettings, () =>
    styleFromTheme(styleInForce(themes.theme('light').textTheme, { block, field })),
  );
  const [category] = categoriesOf(block, model);
  const text = field === 'titleStyle' ? block.title : category?.name;
  return <TextStyleEditor style={style} sample={htmlToPlainText(text ?? '')} />;
});
