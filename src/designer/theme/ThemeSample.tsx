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

/** A small phone with products of the shop, in the light or the dark theme. */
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
  const model = useAppModel();
  return (
    <figure aria-label={`Your app in its ${brightness} theme`} className="theme-sample">
      <div className="theme-sample-bar">{htmlToPlainText(model.currentSite.site.name) || 'Shop'}</div>
      <div className="theme-sample-banner">New in</div>
      <div className="theme-sample-goods">
        {model.shopData.recentProducts.slice(0, 4).map(({ images, formattedPrice }, index) => (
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
  );
});
