import { observer } from 'mobx-react-lite';
import type { CSSProperties } from 'react';
import type { MenuItem } from '../../../model/menuItem';
import { NetworkImage } from '../../../toolkit/content/NetworkImage';
import { isLight } from '../../../toolkit/theme/color';
import { BlockCard } from '../frame/BlockCard';
import { BlockRows } from '../frame/BlockRows';
import type { BlockPreviewProps } from '../PreviewFamily';
import { alignmentOf } from './alignmentOf';
import { styleOfText } from './styleOfText';
import './TextListBlockView.css';

/** Shows texts below each other, each on a picture of its own. */
export const TextListBlockView = observer(function TextListBlockView({ block }: BlockPreviewProps) {
  const isEmpty = block.children.every(({ description, image }) => !description.trim() && !image);
  return (
    <BlockRows block={block} items={isEmpty ? [] : block.children}>
      {(item) => (
        <BlockCard block={block} item={item}>
          <TextOnPicture item={item} textAlign={alignmentOf(block)} />
        </BlockCard>
      )}
    </BlockRows>
  );
});

interface TextOnPictureProps {
  item: MenuItem;
  textAlign: CSSProperties['textAlign'];
}

/** Puts a translucent layer between text and picture, so that text of any colour can be read on any picture. */
const TextOnPicture = observer(function TextOnPicture({ item, textAlign }: TextOnPictureProps) {
  const isPale = isLight(item.textStyle?.color ?? 0xff000000);
  const veil = `light-dark(${isPale ? 'rgb(0 0 0 / 60%)' : 'rgb(255 255 255 / 70%)'}, rgb(0 0 0 / 60%))`;
  return (
    <div className="text-on-picture" style={{ '--veil': veil } as CSSProperties}>
      <NetworkImage
        address={item.image}
        placeholderColor={isPale ? 'light-dark(rgb(97 97 97), rgb(158 158 158 / 20%))' : undefined}
      />
      <p dir="auto" style={{ ...styleOfText(item.textStyle), textAlign }}>
        {item.description}
      </p>
    </div>
  );
});
