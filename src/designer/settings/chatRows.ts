import type { Panel, PanelRow } from '../../editor_kit/Panel';
import type { AppSettings } from '../../model/appSettings';

const chatTypes = [
  { key: 'Whatsapp', value: 'whatsapp' },
  { key: 'Call', value: 'call' },
  { key: 'Message', value: 'message' },
  { key: 'Mail', value: 'mail' },
  { key: 'Messenger', value: 'messenger' },
  { key: 'Firebase Chat', value: 'firebaseChat' },
  { key: 'Circular Fab', value: 'circular' },
  { key: 'None', value: 'none' },
];

const chatRow = (field: 'chatType' | 'homeChatType' | 'vendorChatType', label: string): PanelRow<AppSettings> => ({
  control: 'page',
  label,
  title: 'Chat Type',
  value: ({ [field]: type }) => chatTypes.find(({ value }) => value === type)?.key,
  rows: [{ control: 'radios', field, label: 'Chat Type', options: chatTypes }],
});

export const chatRows: Panel<AppSettings> = [
  chatRow('chatType', 'Chat type'),
  chatRow('homeChatType', 'Home Chat type'),
  { ...chatRow('vendorChatType', 'Vendor Chat type'), when: (it) => it.multiVendor },
];
