import { createContext, useContext } from 'react';
import type { MessageQueue } from './MessageQueue';

export const MessagesContext = createContext<MessageQueue | null>(null);

/** The messages at the lower edge of the application around this component. */
export function useMessages(): MessageQueue {
  const messages = useContext(MessagesContext);
  if (!messages) throw new Error('Messages are shown in a PageStack, and there is none around this component.');
  return messages;
}
