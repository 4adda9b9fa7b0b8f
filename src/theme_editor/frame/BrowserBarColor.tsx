import { observer } from 'mobx-react-lite';
import { cssColor } from '../../toolkit/theme/color';
import { useFromTheme } from '../../toolkit/theme/useFromTheme';

/** Gives the browser's or phone's own bar the colour of the app bar. */
export const BrowserBarColor = observer(function BrowserBarColor() {
  const color = useFromTheme(({ components }) => cssColor(components.appBar.background));
  return <meta name="theme-color" content={color} />;
});
