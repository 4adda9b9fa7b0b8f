import { useState } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { NavigationBar } from '../navigation/NavigationBar';

const destinations = [
  { label: 'Mail', icon: editorIcon('mail_outlined'), selectedIcon: editorIcon('mail'), badge: '18' },
  { label: 'Chat', icon: editorIcon('chat_bubble_outline'), selectedIcon: editorIcon('chat_bubble') },
  { label: 'Rooms', icon: editorIcon('group_outlined'), selectedIcon: editorIcon('group_rounded') },
  { label: 'Meet', icon: editorIcon('videocam_outlined'), selectedIcon: editorIcon('videocam') },
];

export function NavigationBarSample() {
  const [selected, onSelect] = useState(0);
  return <NavigationBar {...{ destinations, selected, onSelect }} />;
}
