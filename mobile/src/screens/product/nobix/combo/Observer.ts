type Subscriber<Value> = (value: Value) => void;

/**
 * A list of subscribers. `emit` calls each of them with a value. `useComboDraft` uses this class to rerender the
 * screens that show the customer's choices.
 */
export class Observer<Value> {
  // Always replace this array instead of changing it, because a running `emit` still iterates over the old one.
  subscribers: readonly Subscriber<Value>[] = [];

  subscribe(subscriber: Subscriber<Value>): () => void {
    this.subscribers = [...this.subscribers, subscriber];
    return () => this.unsubscribe(subscriber);
  }

  unsubscribe(subscriber: Subscriber<Value>): void {
    this.subscribers = this.subscribers.filter((other) => other !== subscriber);
  }

  emit(value: Value): void {
    for (const subscriber of this.subscribers) subscriber(value);
  }
}
