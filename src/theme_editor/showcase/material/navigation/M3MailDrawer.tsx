/*
 * Shows one drawer list made of two groups, mail folders and labels. The groups are joined into a
 * single array, so one index covers both.
 */
import { useState } from 'react';
import { Divider } from '../../../../toolkit/controls/Divider';
import { DrawerDestinations, DrawerHeading } from '../../../../toolkit/overlays/DrawerDestinations';
import { m3LabelDestinations, m3MailDestinations } from './m3Destinations';

const [inbox, ...folders] = m3MailDestinations;
const [family, ...labels] = m3LabelDestinations;
const labelsHeading = (
  <>
    <Divider />
    <DrawerHeading>Labels</DrawerHeading>
  </>
);
/**
 * The first entry of each group carries the heading above it. With four folders, the first label
 * would have index 4.
 */
const destinations = [
  { ...inbox!, above: <DrawerHeading>Mail</DrawerHeading> },
  ...folders,
  { ...family!, above: labelsHeading },
  ...labels,
];

export function M3MailDrawer() {
  const [selected, onSelect] = useState(0);
  return <DrawerDestinations {...{ destinations, selected, onSelect }} />;
}
