import { editorIcon } from '../../../catalogues/icons/editorIcons';

/** Sample destinations for navigation bars and tab bars. The first one has the badge. */
export const sampleDestinations = (badge: string) => [
  { label: 'Chat', icon: editorIcon('chat_bubble'), badge },
  { label: 'Tasks', icon: editorIcon('beenhere') },
  { label: 'Folder', icon: editorIcon('create_new_folder') },
];

export const logout = { label: 'Logout', icon: editorIcon('logout') };
