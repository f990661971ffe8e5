type Subscriber<Value> = (value: Value) => void;

/** Despite the name, an event emitter. */
export class Observer<Value> {
  // Replace this array instead of changing it, or `emit` could skip a subscriber when another one unsubscribes.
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
