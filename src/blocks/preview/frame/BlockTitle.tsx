import { observer } from 'mobx-react-lite';
import type { Block } from '../../../model/block';
import './BlockTitle.css';
import { lightOnlyColor } from './lightOnlyColor';
import { textStyleFromSettings } from './textStyleFromSettings';

export const BlockTitle = observer(function BlockTitle({ block }: { block: Block }) {
  const { title, titleStyle, titleColor } = block;
  const style = titleStyle ? textStyleFromSettings(titleStyle) : { color: lightOnlyColor(titleColor, 'currentcolor') };
  return (
    <span dir="auto" className="block-title" style={style}>
      {title}
    </span>
  );
});
