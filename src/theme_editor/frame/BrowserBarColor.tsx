import { observer } from 'mobx-react-lite';
import { cssColor } from '../../toolkit/theme/color';
import { useFromTheme } from '../../toolkit/theme/useFromTheme';

/** Gives a browser's own bar, or that of the phone, the colour of the app bar around. */
export const BrowserBarColor = observer(function BrowserBarColor() {
  const color = useFromTheme(({ components }) => cssColor(components.appBar.background));
  return <meta name="theme-color" content={color} />;
});
