import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useAppModel } from '../../app_context/useApp';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { Glyph } from '../../catalogues/icons/glyph';
import { iconFromName } from '../../catalogues/icons/iconCatalogue';
import type { AppBarSettings } from '../../model/navigationSettings';
import { NetworkImage } from '../../toolkit/content/NetworkImage';
import { IconView } from '../../toolkit/controls/IconView';
import '../../toolkit/controls/IconButton.css';
import { contrastOf } from '../../toolkit/theme/color';
import { useThemeSource } from '../../toolkit/theme/ThemeScope';
import { useLook } from '../../toolkit/theme/useLook';
import { useShopLogo } from '../theme/useShopLogo';
import './barParts.css';

// Parts of the previewed app bars. None of them can be tapped.

const useSettings = () => useAppModel().design.appSettings.content;

/** The shop's logo, or a placeholder for shops without one. */
export const BarLogo = observer(function BarLogo({ isWide = false }: { isWide?: boolean }) {
  const address = useShopLogo();
  return (
    // Most shops' logos are wide.
    <div className="bar-logo" data-wide={isWide || Boolean(address) || undefined}>
      {address ? <NetworkImage address={address} fit="contain" /> : <StockLogo isWide={isWide} />}
    </div>
  );
});

export const StockLogo = ({ isWide }: { isWide: boolean }) => (
  <svg viewBox={isWide ? '0 0 96 32' : '0 0 32 32'} aria-hidden="true">
    <path className="bar-logo-bag" d="M6 10h20l2 16a3 3 0 0 1-3 3H7a3 3 0 0 1-3-3z" />
    <path className="bar-logo-handle" d="M11 14V9a5 5 0 0 1 10 0v5" />
    {isWide && (
      <text x="36" y="25" textLength="58" lengthAdjust="spacingAndGlyphs">
        Logo
      </text>
    )}
  </svg>
);

export const LocationLine = () => (
  <div className="location-line">
    <IconView icon={editorIcon('fontAwesome.mapMarkerAlt')} size={18} />
    <span>Customer address goes here</span>
  </div>
);

export const LocationBand = () => (
  <div className="location-band">
    <LocationLine />
  </div>
);

const searchLooks = {
  filled: { hint: 'Search products', icon: editorIcon('fontAwesome.search') },
  outlined: { hint: 'Search products', icon: editorIcon('search') },
  rounded: { hint: 'Search', icon: null },
};

export interface BarSearchProps {
  look: keyof typeof searchLooks;
  /** Whether to show the button that scans barcodes. If missing, the owner's setting decides. */
  hasBarcode?: boolean;
  /** A text field that takes the place of the hint. */
  children?: ReactNode;
}

export const BarSearch = observer(function BarSearch({ look, hasBarcode, children }: BarSearchProps) {
  const { appBarStyle, searchIcon } = useSettings();
  const { hint, icon } = searchLooks[look];
  return (
    <div className="bar-search" data-look={look} data-brightness={useLook().brightness} data-on-white={useIsBarWhite()}>
      <IconView icon={icon ?? iconFromName(searchIcon)} size={18} />
      {children ?? <span>{hint}</span>}
      {(hasBarcode ?? appBarStyle.barcode) && <IconView icon={editorIcon('cupertino.barcode')} />}
    </div>
  );
});

/** Whether a white search field would vanish against the app bar. */
const useIsBarWhite = () => contrastOf(useThemeSource().get().components.appBar.background, 0xffffffff) < 1.15;

export interface BarIconProps {
  icon: Glyph | undefined;
  color?: string;
}

/** An icon that looks like a button, without the cost of one: the page of eight app bars shows many. */
export const BarIcon = ({ icon, color }: BarIconProps) => (
  <span className="icon-button" style={{ color }}>
    <IconView icon={icon} />
  </span>
);

export interface BarActionsProps {
  /** Which of the app's own buttons to show. If missing, the owner's settings decide. */
  shownButtons?: Pick<AppBarSettings, 'cart' | 'searchIcon' | 'wishListIcon'>;
  hasWishlist?: boolean;
  /** Draws the owner's own buttons in the same colour as the app's. */
  hasOneColor?: boolean;
  /** Keeps some room at the end of a bar that has no buttons. */
  hasGap?: boolean;
}

export const BarActions = observer(function BarActions(props: BarActionsProps) {
  const { appBarStyle, cartIcon, wishListIcon, searchIcon } = useSettings();
  const { shownButtons = appBarStyle, hasWishlist = true, hasOneColor, hasGap } = props;
  const { actions } = appBarStyle;
  const color = hasOneColor ? undefined : 'var(--app-bar-foreground)';
  return (
    <>
      {actions.map(({ leading }, index) => (
        <BarIcon key={index} icon={iconFromName(leading)} color={color} />
      ))}
      {shownButtons.cart && <BarIcon icon={iconFromName(cartIcon)} />}
      {hasWishlist && shownButtons.wishListIcon && <BarIcon icon={iconFromName(wishListIcon)} />}
      {shownButtons.searchIcon && <BarIcon icon={iconFromName(searchIcon)} />}
      {hasGap && !shownButtons.cart && !shownButtons.searchIcon && actions.length === 0 && <span className="bar-gap" />}
    </>
  );
});
