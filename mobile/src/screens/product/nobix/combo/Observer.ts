type Subscriber<Value> = (value: Value) => void;

/** An event emitter, despite the name. Holds a list of subscribers, and `emit` calls each subscriber with a value. */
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
