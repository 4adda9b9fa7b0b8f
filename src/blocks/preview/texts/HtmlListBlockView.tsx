import { observer } from 'mobx-react-lite';
import type { SyntheticEvent } from 'react';
import { CleanedHtml } from '../../../app_context/shopPages/CleanedHtml';
import { cleanHtml } from '../../../platform/cleanHtml';
import { htmlToPlainText } from '../../../platform/htmlToPlainText';
import { BlockCard } from '../frame/BlockCard';
import { BlockRows } from '../frame/BlockRows';
import type { BlockPreviewProps } from '../PreviewFamily';
import './HtmlListBlockView.css';

/** Keeps taps on links from the surrounding block, which would open its settings. */
function keepForLink(event: SyntheticEvent) {
  if ((event.target as Element).closest('a[href]')) event.stopPropagation();
}
const linkTouches = { onPointerDown: keepForLink, onClick: keepForLink, onKeyDown: keepForLink };

/**
 * Whether the HTML only embeds a page of another site, such as a map or a video. The application doesn't load these.
 */
function isEmbeddedPage(html: string): boolean {
  if (!/<(iframe|embed|object)\b/i.test(html)) return false;
  const rest = cleanHtml(html);
  return !/<(img|video|audio)\b/.test(rest) && htmlToPlainText(rest) === '';
}

export const HtmlListBlockView = observer(function HtmlListBlockView({ block }: BlockPreviewProps) {
  const isEmpty = block.children.every(({ description }) => !description.trim());
  return (
    <BlockRows block={block} items={isEmpty ? [] : block.children}>
      {(item) => (
        <BlockCard block={block} item={item}>
          <div dir="auto" {...linkTouches}>
            {isEmbeddedPage(item.description) ? (
              <p className="block-note">The preview leaves out the page that is embedded here</p>
            ) : (
              <CleanedHtml className="html-piece" html={item.description} />
            )}
          </div>
        </BlockCard>
      )}
    </BlockRows>
  );
});
