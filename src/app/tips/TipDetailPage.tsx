import { CleanedHtml } from '../../app_context/shopPages/CleanedHtml';
import type { Post } from '../../model/storeData';
import { htmlToPlainText } from '../../platform/htmlToPlainText';
import { NetworkImage } from '../../toolkit/content/NetworkImage';
import { Page } from '../../toolkit/navigation/Page';
import './TipDetailPage.css';

export function TipDetailPage({ tip }: { tip: Post }) {
  const title = htmlToPlainText(tip.title);
  return (
    <Page label={title}>
      <article className="tip">
        {tip.image && (
          <div className="tip-cover">
            <NetworkImage address={tip.image} />
          </div>
        )}
        <h1>{title}</h1>
        <p className="tip-excerpt">{htmlToPlainText(tip.excerpt)}</p>
        <CleanedHtml className="tip-text" html={tip.content} />
      </article>
    </Page>
  );
}
