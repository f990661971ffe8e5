type Subscriber<Value> = (value: Value) => void;

/** An event emitter, despite its name. `emit(value)` calls all functions that were added with `subscribe`. */
export class Observer<Value> {
  // Always replace this array instead of changing it. Otherwise, `emit` could skip a subscriber when another one
  // unsubscribes.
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
