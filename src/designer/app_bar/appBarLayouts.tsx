/*
 * Describes the app bar styles as data that `StyledAppBar` turns into a `CollapsingAppBar`. Slots
 * are functions of the owner's switches, called whenever the bar renders, so a part can come and
 * go; the remaining fields are passed on as they are. The order of the entries matters, because a
 * style's visible number is its position in the record.
 */
import type { ReactNode } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { AppBarSettings } from '../../model/navigationSettings';
import type { CollapsingAppBarProps } from '../../toolkit/navigation/CollapsingAppBar';
import { BarActions, BarIcon, BarLogo, BarSearch, LocationBand, LocationLine } from './barParts';

/**
 * A slot may return false for a part that is switched off. `StyledAppBar` then passes null as
 * `leading`, or leaves out the strip together with its extra height.
 */
type Slot = (switches: AppBarSettings) => ReactNode;

export interface AppBarLayout
  extends Pick<
    CollapsingAppBarProps,
    'bottom' | 'bottomHeight' | 'actions' | 'isPinned' | 'isFloating' | 'isSnapping'
  > {
  leading?: Slot;
  title: Slot;
  /** The part at the bar's lower edge, which disappears as the bar collapses. */
  strip?: Slot;
}

const wideLogo = <BarLogo isWide />;
/**
 * Without `hasBarcode`, the owner's barcode switch decides, in every style that shares this
 * element.
 */
const roundedSearch = <BarSearch look="rounded" />;

/** The styles of the app bar, by the names that designs store. */
export const appBarLayouts: Record<string, AppBarLayout> = {
  STYLE1: {
    title: ({ logo }) => (logo ? <BarLogo /> : <LocationLine />),
    strip: ({ searchBar }) => searchBar && <BarSearch look="filled" />,
    actions: <BarActions hasWishlist={false} hasGap />,
    isFloating: true,
    isPinned: true,
  },
  STYLE2: {
    title: ({ logo }) => (logo ? <BarLogo /> : <LocationLine />),
    strip: ({ searchBar }) => searchBar && <BarSearch look="outlined" />,
    actions: <BarActions hasGap />,
    isFloating: true,
    isPinned: true,
  },
  STYLE3: {
    leading: ({ barcode }) => barcode && <BarIcon icon={editorIcon('cupertino.barcode')} />,
    // The barcode button already has the leading place in this style, so the search field must not
    // show a second one.
    title: ({ logo }) => (logo ? <BarLogo /> : <BarSearch look="outlined" hasBarcode={false} />),
    strip: ({ location }) => location && <LocationBand />,
    actions: <BarActions hasGap />,
  },
  STYLE4: {
    title: ({ logo }) => (logo ? <BarLogo /> : <BarSearch look="filled" />),
    strip: ({ location }) => location && <LocationBand />,
    actions: <BarActions hasGap />,
  },
  STYLE5: {
    leading: () => <BarIcon icon={editorIcon('local_airport')} />,
    title: () => roundedSearch,
    actions: <BarActions />,
    isPinned: true,
  },
  STYLE6: {
    title: () => wideLogo,
    bottom: roundedSearch,
    bottomHeight: 44,
    actions: <BarActions hasOneColor />,
    isFloating: true,
  },
  STYLE7: {
    title: () => wideLogo,
    bottom: roundedSearch,
    bottomHeight: 44,
    actions: <BarActions />,
    isPinned: true,
  },
  STYLE8: {
    title: () => wideLogo,
    bottom: roundedSearch,
    bottomHeight: 60,
    actions: <BarActions />,
    isFloating: true,
    isPinned: true,
    isSnapping: true,
  },
};

/**
 * Finds the layout by identity: STYLE3 is at index 2 and becomes "Style 3". A copy of a layout
 * would not be found and would be called "Style 0".
 */
export const nameOfLayout = (layout: AppBarLayout) => `Style ${Object.values(appBarLayouts).indexOf(layout) + 1}`;
