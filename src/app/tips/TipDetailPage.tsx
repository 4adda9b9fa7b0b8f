import type { Post } from '../../model/storeData';
import { cleanHtml } from '../../platform/cleanHtml';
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
        {/* biome-ignore lint/security/noDangerouslySetInnerHtml: it is cleaned */}
        <div className="tip-text" dangerouslySetInnerHTML={{ __html: cleanHtml(tip.content) }} />
      </article>
    </Page>
  );
}
