/** Sends messages to all listeners, in order. A new listener gets the latest message first. */
export class Subject<Message> {
  private readonly listeners = new Set<(message: Message) => void>();
  private latest?: { message: Message };

  send(message: Message) {
    this.latest = { message };
    for (const listener of this.listeners) this.tell(listener, message);
  }

  /** Returns the function that removes the listener. */
  listen(listener: (message: Message) => void): () => void {
    this.listeners.add(listener);
    if (this.latest) this.tell(listener, this.latest.message);
    return () => this.listeners.delete(listener);
  }

  private tell(listener: (message: Message) => void, message: Message) {
    queueMicrotask(() => this.listeners.has(listener) && listener(message));
  }
}
