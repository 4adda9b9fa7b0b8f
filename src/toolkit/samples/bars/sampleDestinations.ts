import { editorIcon } from '../../../catalogues/icons/editorIcons';

/** Places to go to; the first has as many messages as the badge says. */
export const sampleDestinations = (badge: string) => [
  { label: 'Chat', icon: editorIcon('chat_bubble'), badge },
  { label: 'Tasks', icon: editorIcon('beenhere') },
  { label: 'Folder', icon: editorIcon('create_new_folder') },
];

export const logout = { label: 'Logout', icon: editorIcon('logout') };
