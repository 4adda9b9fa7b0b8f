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

/** How customers reach the shop, or one of its vendors. */
export const chatChoice = { control: 'radios', label: 'Chat Type', options: chatTypes } as const;

export const nameOfChat = (type: string | null) => chatTypes.find(({ value }) => value === type)?.key;
