import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { Divider } from '../../controls/Divider';
import { DrawerDestinations, DrawerHeading } from '../../overlays/DrawerDestinations';
import { DrawerSample } from '../../overlays/SideDrawer';
import { DrawerShowcase } from '../../samples/bars/DrawerShowcase';
import { NavigationDrawerShowcase } from '../../samples/bars/NavigationDrawerShowcase';

const groupedPlaces = [
  { label: 'Inbox', icon: editorIcon('inbox'), badge: 12, above: <DrawerHeading>Mail</DrawerHeading> },
  { label: 'Trash', icon: editorIcon('delete') },
  {
    label: 'Family',
    icon: editorIcon('bookmark'),
    above: (
      <>
        <Divider />
        <DrawerHeading>Labels</DrawerHeading>
      </>
    ),
  },
];

export default function Drawers() {
  const [selected, onSelect] = useState(0);
  return (
    <>
      <DrawerShowcase showHeading />
      <NavigationDrawerShowcase showHeading />
      <DrawerSample>
        <DrawerDestinations destinations={groupedPlaces} {...{ selected, onSelect }} />
      </DrawerSample>
    </>
  );
}
