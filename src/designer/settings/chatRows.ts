import type { Panel, PanelRow } from '../../editor_kit/Panel';
import type { AppSettings } from '../../model/appSettings';

const chatTypes = [
  { label: 'Whatsapp', value: 'whatsapp' },
  { label: 'Call', value: 'call' },
  { label: 'Message', value: 'message' },
  { label: 'Mail', value: 'mail' },
  { label: 'Messenger', value: 'messenger' },
  { label: 'Firebase Chat', value: 'firebaseChat' },
  { label: 'Circular Fab', value: 'circular' },
  { label: 'None', value: 'none' },
];

const chatRow = (field: 'chatType' | 'homeChatType' | 'vendorChatType', label: string): PanelRow<AppSettings> => ({
  control: 'page',
  label,
  title: 'Chat Type',
  value: ({ [field]: type }) => chatTypes.find(({ value }) => value === type)?.label,
  rows: [{ control: 'radios', field, label: 'Chat Type', options: chatTypes }],
});

export const chatRows: Panel<AppSettings> = [
  chatRow('chatType', 'Chat type'),
  chatRow('homeChatType', 'Home Chat type'),
  { ...chatRow('vendorChatType', 'Vendor Chat type'), when: (it) => it.multiVendor },
];
