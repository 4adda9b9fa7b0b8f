/*
 * Builds the navigation samples, from app bars and tabs to rails and drawers. Bars that need a
 * selection keep it in their own state, as an index into their destinations, so the samples do not
 * affect each other. The mail drawer joins two destination lists into one and appears twice, on
 * the page and in a modal side drawer. The navigation bar takes its destinations from outside,
 * because the communication group uses it as well to show badges.
 */
import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { Button } from '../../../toolkit/controls/Button';
import { Divider } from '../../../toolkit/controls/Divider';
import { FloatingButton } from '../../../toolkit/controls/FloatingButton';
import { IconButton } from '../../../toolkit/controls/IconButton';
import { AppBar } from '../../../toolkit/navigation/AppBar';
import { BottomAppBar } from '../../../toolkit/navigation/BottomAppBar';
import { CollapsingAppBar } from '../../../toolkit/navigation/CollapsingAppBar';
import type { Destination } from '../../../toolkit/navigation/Destinations';
import { NavigationBar } from '../../../toolkit/navigation/NavigationBar';
import { NavigationRail } from '../../../toolkit/navigation/NavigationRail';
import { TabBar } from '../../../toolkit/navigation/TabBar';
import { Tabs } from '../../../toolkit/navigation/Tabs';
import { useViews } from '../../../toolkit/navigation/useViews';
import { DrawerDestinations, DrawerHeading } from '../../../toolkit/overlays/DrawerDestinations';
import { DrawerSample, SideDrawer } from '../../../toolkit/overlays/SideDrawer';
import { BarSamples } from '../../../toolkit/samples/Samples';
import type { M3DemoComponentGroup } from './M3ComponentCard';
import { M3DemoIconMenuAnchor } from './m3DemoSelectionGroup';
import { m3ExampleDestinations, m3LabelDestinations, m3MailDestinations } from './m3Destinations';
import './m3DemoNavigationGroup.css';

/**
 * The menu button comes from the selection group, so a change to its entries shows up here too.
 */
const M3BottomAppBar = () => (
  <BarSamples>
    <BottomAppBar>
      <M3DemoIconMenuAnchor />
      <IconButton label="Search" icon={editorIcon('search')} />
      <IconButton label="Favorite" icon={editorIcon('favorite')} />
      <div className="m3-bottom-app-bar-button">
        <FloatingButton label="Add" icon={editorIcon('add')} />
      </div>
    </BottomAppBar>
  </BarSamples>
);

/**
 * The first destination of each list is split off, because it alone gets a heading above it.
 */
const [inbox, ...folders] = m3MailDestinations;
const [family, ...labels] = m3LabelDestinations;
const labelsHeading = (
  <>
    <Divider />
    <DrawerHeading>Labels</DrawerHeading>
  </>
);
/**
 * The two lists become one with a single run of indexes: Inbox is 0, Trash 3, Family 4 and Work 6.
 * Headings hang on the destination below them and take no index. The exclamation marks hold only
 * while both source lists have at least one entry.
 */
const destinations = [
  { ...inbox!, above: <DrawerHeading>Mail</DrawerHeading> },
  ...folders,
  { ...family!, above: labelsHeading },
  ...labels,
];

/**
 * Each mounted drawer has its own selection and starts at Inbox. A choice in the modal drawer
 * therefore leaves the one on the page alone.
 */
function M3MailDrawer() {
  const [selected, onSelect] = useState(0);
  return <DrawerDestinations {...{ destinations, selected, onSelect }} />;
}

interface M3NavigationBarProps {
  destinations: readonly Destination[];
  /** The index of the destination that is selected at first. */
  first?: number;
}

export function M3NavigationBar({ destinations, first = 0 }: M3NavigationBarProps) {
  // The first index is read only on mounting. A later change of the property does not move the
  // selection.
  const [selected, onSelect] = useState(first);
  return (
    <BarSamples>
      <NavigationBar {...{ destinations, selected, onSelect }} />
    </BarSamples>
  );
}

/**
 * Exported so that the drawer can be tested alone, including that its two copies stay apart.
 */
export function M3NavigationDrawer() {
  const { open } = useViews();
  // The drawer is a new element for each opening, with a mail drawer that holds separate state
  // from the one below.
  const openDrawer = () =>
    open(
      <SideDrawer label="Mail" side="end">
        <M3MailDrawer />
      </SideDrawer>,
    );
  return (
    <div className="m3-navigation-drawer">
      <BarSamples>
        <DrawerSample>
          <M3MailDrawer />
        </DrawerSample>
      </BarSamples>
      <Button kind="text" onPress={openDrawer}>
        <strong>Show modal navigation drawer</strong>
      </Button>
    </div>
  );
}

/**
 * Uses the mail destinations without the labels, so the index runs from 0 to 3 here, not to 6 as
 * in the drawer.
 */
function M3NavigationRail() {
  const [selected, onSelect] = useState(0);
  return (
    <BarSamples>
      <div className="m3-navigation-rail">
        <NavigationRail
          destinations={m3MailDestinations}
          labels="selected"
          leading={<FloatingButton label="Write" icon={editorIcon('create')} />}
          {...{ selected, onSelect }}
        />
      </div>
    </BarSamples>
  );
}

const tabs = [
  { label: 'Video', icon: editorIcon('videocam_outlined') },
  { label: 'Photos', icon: editorIcon('photo_outlined') },
  { label: 'Audio', icon: editorIcon('audiotrack_sharp') },
];

/**
 * The tab bar gets no tabs or selection directly. It sits inside Tabs, which is given the list.
 */
const M3Tabs = () => (
  <div style={{ background: 'var(--app-bar-background)' }}>
    <Tabs tabs={tabs}>
      <TabBar label="Media" />
    </Tabs>
  </div>
);

/**
 * Kept apart from the other buttons because the centred bar needs the back button but has a
 * different action.
 */
const leading = <IconButton label="Back" icon={editorIcon('arrow_back')} />;
/**
 * The property names match those of the app bars, so the three other bars can spread this object.
 */
const buttons = {
  leading,
  actions: (
    <>
      <IconButton label="Attach" icon={editorIcon('attach_file')} />
      <IconButton label="Date" icon={editorIcon('event')} />
      <IconButton label="More" icon={editorIcon('more_vert')} />
    </>
  ),
};

/**
 * The collapsing bars sit in boxes of fixed height, 100 and 130 pixels, and whatever reaches
 * beyond them is cut off. A bar that grows taller than its box would lose its lower part.
 */
const M3TopAppBars = () => (
  <BarSamples>
    <AppBar
      title="Center-aligned"
      isCentered
      leading={leading}
      actions={<IconButton label="Account" icon={editorIcon('account_circle_outlined')} iconSize={32} />}
    />
    <AppBar title="Small" {...buttons} />
    <div style={{ height: 100, overflow: 'clip' }}>
      <CollapsingAppBar isSample size="medium" title="Medium" {...buttons} />
    </div>
    <div style={{ height: 130, overflow: 'clip' }}>
      <CollapsingAppBar isSample size="large" title="Large" {...buttons} />
    </div>
  </BarSamples>
);

/**
 * Samples with parameters get them here: the navigation bar has no first index, so it starts at
 * Explore.
 */
export const m3DemoNavigationGroup: M3DemoComponentGroup = {
  title: 'Navigation',
  samples: [
    { title: 'Bottom app bar', explanation: 'Use BottomAppBar', content: <M3BottomAppBar /> },
    {
      title: 'Navigation bar',
      explanation: 'Use NavigationBar',
      content: <M3NavigationBar destinations={m3ExampleDestinations} />,
    },
    {
      title: 'Navigation drawer',
      explanation: 'Use NavigationDrawer; for a modal one, the end drawer of the page',
      content: <M3NavigationDrawer />,
    },
    { title: 'Navigation rail', explanation: 'Use NavigationRail', content: <M3NavigationRail /> },
    { title: 'Tabs', explanation: 'Use TabBar', content: <M3Tabs /> },
    {
      title: 'Top app bars',
      explanation: 'Use AppBar, or CollapsingAppBar: small, medium or large',
      content: <M3TopAppBars />,
    },
  ],
};
