import { observer } from 'mobx-react-lite';
import { useApp } from '../../blocks/preview/AppContext';
import { htmlToPlainText } from '../../platform/htmlToPlainText';
import { NetworkImage } from '../../toolkit/content/NetworkImage';
import type { Brightness } from '../../toolkit/theme/Theme';
import { ThemeScope } from '../../toolkit/theme/ThemeScope';
import './ThemeSample.css';

/** A small phone with goods of the shop, in one of the app's two themes. */
export const ThemeSample = observer(function ThemeSample({ brightness }: { brightness: Brightness }) {
  const { model, themeStore } = useApp();
  return (
    <ThemeScope theme={themeStore.theme(brightness)}>
      <figure aria-label={`Your app in its ${brightness} theme`} className="theme-sample">
        <div className="theme-sample-bar">{htmlToPlainText(model.currentSite.site.name) || 'Shop'}</div>
        <div className="theme-sample-banner">New in</div>
        <div className="theme-sample-goods">
          {model.bootstrap.recentProducts.slice(0, 4).map(({ images, formattedPrice }, index) => (
            <div key={index}>
              <span>
                <NetworkImage address={images[0]?.src ?? ''} />
              </span>
              {htmlToPlainText(formattedPrice)}
            </div>
          ))}
        </div>
        <div className="theme-sample-button">Add to cart</div>
      </figure>
    </ThemeScope>
  );
});
