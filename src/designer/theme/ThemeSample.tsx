import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../app_context/useApp';
import { htmlToPlainText } from '../../platform/htmlToPlainText';
import { NetworkImage } from '../../toolkit/content/NetworkImage';
import type { Brightness } from '../../toolkit/theme/Theme';
import { ThemeScope, useThemes } from '../../toolkit/theme/ThemeScope';
import './ThemeSample.css';

interface ThemeSampleProps {
  brightness: Brightness;
}

/** A small phone with products of the shop or posts of the blog, in the light or the dark theme. */
export const ThemeSample = observer(function ThemeSample({ brightness }: ThemeSampleProps) {
  const themes = useThemes();
  return (
    <ThemeScope theme={themes.theme(brightness)}>
      <Goods brightness={brightness} />
    </ThemeScope>
  );
});

/** A component of its own, so that dragging a theme setting doesn't render the products again. */
const Goods = observer(function Goods({ brightness }: ThemeSampleProps) {
  const { currentSite, shopData } = useAppModel();
  const { recentProducts, posts } = shopData;
  const isBlog = recentProducts.length === 0 && posts.length > 0;
  const goods = isBlog
    ? posts.map(({ image, title }) => ({ image, text: title }))
    : recentProducts.map(({ images, formattedPrice }) => ({ image: images[0]?.src, text: formattedPrice }));
  return (
    <figure aria-label={`Your app in its ${brightness} theme`} className="theme-sample">
      <div className="theme-sample-bar">{htmlToPlainText(currentSite.site.name) || 'Shop'}</div>
      <div className="theme-sample-banner">New in</div>
      <div className="theme-sample-goods">
        {goods.slice(0, 4).map(({ image, text }, index) => (
          <div key={index}>
            <span>
              <NetworkImage address={image ?? ''} />
            </span>
            <p>{htmlToPlainText(text)}</p>
          </div>
        ))}
      </div>
      <div className="theme-sample-button">{isBlog ? 'Read more' : 'Add to cart'}</div>
    </figure>
  );
});
