import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../app_context/useApp';
import { TapTarget } from '../../toolkit/content/TapTarget';
import { CollapsingAppBar, type CollapsingAppBarProps } from '../../toolkit/navigation/CollapsingAppBar';
import { useViews } from '../../toolkit/navigation/useViews';
import './AppBarPreview.css';
import { AppBarSearchPagePreview } from './AppBarSearchPagePreview';
import { BarActions, BarSearch, StockLogo } from './barParts';

function SearchButton() {
  const { open } = useViews();
  return (
    <TapTarget label="Search" radius={15} onTap={() => void open(<AppBarSearchPagePreview />)}>
      <BarSearch look="rounded" hasBarcode />
    </TapTarget>
  );
}

const searchStrip = {
  height: 100,
  bottom: (
    <div className="search-strip">
      <SearchButton />
    </div>
  ),
};

const placeholderLogo = (
  <div className="bar-logo placeholder-logo" data-wide>
    <StockLogo isWide />
  </div>
);

const layouts: Record<string, Partial<CollapsingAppBarProps>> = {
  STYLE5: { leading: null, title: <SearchButton />, isPinned: true },
  STYLE6: { ...searchStrip, bottomHeight: 44, isFloating: true },
  STYLE7: { ...searchStrip, bottomHeight: 44, title: placeholderLogo, isPinned: true },
};
const otherLayout = { ...searchStrip, bottomHeight: 60, isPinned: true, isFloating: true, isSnapping: true };

const buttons = { cart: true, searchIcon: true, wishListIcon: false };

/**
 * The app bar over the home page of a ready-made design. Styles 1 to 4 and 8 look alike here, and the cart and search
 * buttons always show.
 */
export const AppBarPreview = observer(function AppBarPreview() {
  const { appBarType } = useAppModel().design.appSettings.content.appBarStyle;
  const layout = Object.hasOwn(layouts, appBarType) ? layouts[appBarType] : otherLayout;
  // The key mounts a new bar for each style, because `CollapsingAppBar` looks up its parts only once.
  return <CollapsingAppBar key={appBarType} {...layout} actions={<BarActions shownButtons={buttons} />} />;
});
